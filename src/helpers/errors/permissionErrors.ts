/** Why an item that exists is not for this user: it belongs to another site or contract. */
export const PERMISSION_ERRORS = {
  SITE_HIDDEN: 'SITE_HIDDEN',
  CONTRACT_DIFFERENT: 'CONTRACT_DIFFERENT',
} as const

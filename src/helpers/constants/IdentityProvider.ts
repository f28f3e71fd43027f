/** The provider of users who sign in through their organisation instead of with a password. */
export const IdentityProvider = {
  NELTS: 'Nelts',
} as const

export type IdentityProvider = (typeof IdentityProvider)[keyof typeof IdentityProvider]

/** What a review is about, as the address of its form says it. */
export const PATH_REVIEW_TYPES = {
  MENU_ITEM: 'menuItem',
  FACILITY: 'facility',
  OUTLET: 'Outlet',
} as const

export type PATH_REVIEW_TYPES = (typeof PATH_REVIEW_TYPES)[keyof typeof PATH_REVIEW_TYPES]

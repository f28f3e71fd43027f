/** Where a filter is shown. An invisible one still filters. */
export const FilterPosition = {
  NOT_IN_MODAL: 'NOT_IN_MODAL',
  MODAL_ON_MOBILE: 'MODAL_ON_MOBILE',
  ALWAYS_IN_MODAL: 'ALWAYS_IN_MODAL',
  INVISIBLE: 'INVISIBLE',
} as const
export type FilterPosition = (typeof FilterPosition)[keyof typeof FilterPosition]

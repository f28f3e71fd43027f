/** What a filter is set with. All others are a drop-down. */
export const FilterDisplayType = {
  CALENDAR: 'CALENDAR',
  RANGE: 'RANGE',
  MULTIPLE_SELECT: 'MULTIPLE_SELECT',
  CONDENSED: 'CONDENSED',
  EXPANDED: 'EXPANDED',
  CHECKBOX_GROUP: 'CHECKBOX_GROUP',
  NONE: 'NONE',
} as const
export type FilterDisplayType = (typeof FilterDisplayType)[keyof typeof FilterDisplayType]

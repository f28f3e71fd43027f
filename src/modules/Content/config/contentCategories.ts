/** What the list can be narrowed to. */
export const CONTENT_CATEGORIES = {
  ALL: 'all',
  PROMOTIONAL: 'promotional',
  FEATURED: 'featured',
  OTHER: 'other',
} as const

/** What can go wrong at start-up or when a page looks for its item. */
export const APP_ERRORS = {
  INDEX_DB_SUPPORT: 'INDEX_DB_SUPPORT',
  NOT_FOUND: 'NOT_FOUND',
} as const

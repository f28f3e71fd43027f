/** How the back end answers the move of an old account, in its own spelling. */
export const MIGRATION_STATUS = {
  INVALID_CREDENTIALS: 'InvalidCredentials',
  MIGRATION_DISABLED: 'MigrationDisabled',
  USER_MIGRATED: 'UserMigrated',
  PASSWORD_WEAK: 'PasswordToWeek',
} as const

export type MIGRATION_STATUS = (typeof MIGRATION_STATUS)[keyof typeof MIGRATION_STATUS]

import type { MIGRATION_STATUS } from '../config/migrationStatus'

export interface MigrationResult {
  status: MIGRATION_STATUS
  firstName: string
  lastName: string
}

/** An old account on its way. It holds a password: it stays in memory, out of store and logs. */
export interface UserMigration {
  email: string
  oldPassword: string
  firstName: string
  lastName: string
}

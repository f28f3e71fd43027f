import { type InferOutput, object, enum as oneOf } from 'valibot'
import { text } from '@/helpers/answers/text'
import { MIGRATION_STATUS } from '../config/migrationStatus'

export const MigrationResult = object({
  status: oneOf(MIGRATION_STATUS),
  firstName: text,
  lastName: text,
})
export type MigrationResult = InferOutput<typeof MigrationResult>

/** An old account on its way. It holds a password: it stays in memory, out of store and logs. */
export interface UserMigration {
  email: string
  oldPassword: string
  firstName: string
  lastName: string
}

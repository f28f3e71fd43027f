/*
 * Moves an account over from the food ordering service and notes, outside the store, whose it was.
 * `moveOldAccount` calls it once no account is found for the email, and reads the `status` of the
 * answer.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { userMigration } from '../helpers/userMigration'
import { mockResponse } from '../mockResponse'
import { MigrationResult } from '../types/Migration'

interface OldAccount {
  email: string
  password: string
  /** Asked for when the old one is too weak. */
  newPassword?: string
  languageId?: string
}

export const migrateOldZarnUser = createApiAction<OldAccount, MigrationResult>({
  argConfig: {
    email: { toBody: true },
    password: { toBody: true },
    newPassword: { toBody: true },
    languageId: { toBody: true },
  },
  preRequest: foodOrderingApi('POST', '/v1/user/migrate'),
  answer: MigrationResult,
  then: {
    // The names come from the answer, the email and old password from the arguments. The note
    // lasts until `changeUser` or `logout` clears it.
    200: ({ firstName, lastName }, _, { email, password: oldPassword }) => {
      userMigration.current = { email, oldPassword, firstName, lastName }
    },
    other: failWith('Error migrating'),
  },
  mock: mockResponse.migrateOldZarnUser,
  withAccessToken: false,
})

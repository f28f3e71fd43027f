import type { AsyncAction } from '@/helpers/store/types'
import { MIGRATION_STATUS } from '../config/migrationStatus'
import { checkEmailExists } from './checkEmailExists'
import { migrateOldZarnUser } from './migrateOldZarnUser'

interface OldAccount {
  email: string
  password: string
  /** In place of one that is too weak. */
  newPassword?: string
}

/**
 * Asks the former app for the account of somebody whose login was refused. Whoever has an account
 * here has mistyped the password. Without an answer the result is undefined.
 */
export const moveOldAccount =
  (account: OldAccount): AsyncAction<MIGRATION_STATUS | undefined> =>
  async (dispatch, getState) => {
    const { ok: hasAccount } = await dispatch(checkEmailExists({ email: account.email }))
    if (hasAccount) return MIGRATION_STATUS.INVALID_CREDENTIALS
    const { id: languageId } = getState().Core.user.preferredLanguage
    const { ok, responseData } = await dispatch(migrateOldZarnUser({ ...account, languageId }))
    return ok ? responseData?.status : undefined
  }

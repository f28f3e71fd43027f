/*
 * Reads a switch from the settings: only the exact text "true" turns it on.
 */
import { settings } from '@/helpers/settings/settings'

export const isUserMigrationFromOldZarnsEnabled = () =>
  settings.ENABLE_OLD_ZARN_USER_MIGRATION === 'true'

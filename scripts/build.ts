/*
 * Builds the app for production with Vite, after checking the settings that it reads. A warning
 * holds nothing up: the build goes on.
 */
import { build } from 'vite'
import { readSettings } from '../build/readSettings.ts'
import { defaultSettings } from '../src/helpers/settings/defaultSettings.ts'

const { API_HOST, APP_NAME, NOTIFICATION_APP_ID, SUPPORT_EMAIL } = readSettings('production')
/**
 * Another name alone is no problem. It becomes one while the notification id is empty or still the
 * default.
 */
const isOfOtherBrand =
  APP_NAME !== defaultSettings.APP_NAME &&
  ['', defaultSettings.NOTIFICATION_APP_ID].includes(NOTIFICATION_APP_ID)
const warnings = [
  !API_HOST && 'API_HOST is not set: this build has no back end.',
  !SUPPORT_EMAIL && 'SUPPORT_EMAIL is not set: nobody learns where to write for help.',
  isOfOtherBrand &&
    `NOTIFICATION_APP_ID is "${NOTIFICATION_APP_ID}": phones don't register as those of ${APP_NAME}.`,
].filter(Boolean)
for (const warning of warnings) console.warn(warning)
if (warnings.length > 0) console.warn('`.env.example` lists the settings.')

await build()
console.log(`\nThe ${APP_NAME} app lies in dist/, ready to be served.`)

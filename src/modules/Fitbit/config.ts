import { getModulePath } from '@/helpers/modules/getModulePath'
import { settings } from '@/helpers/settings/settings'

export const moduleId = 'Fitbit'
export const cacheVersion = '0.1'
export const modulePath = getModulePath(moduleId)
export const pagePaths = { Module: modulePath } as const

export const { FITBIT_BASE_URL, FITBIT_AUTH_BASE_URL, FITBIT_CLIENT_ID, FITBIT_CLIENT_SECRET } =
  settings
export const FITBIT_SCOPE = 'nutrition profile'
/** In seconds. */
export const FITBIT_TOKEN_EXPIRES_IN = 28_800
/** The service's number for a portion. */
export const FITBIT_DEFAULT_MEASUREMENT_UNIT = 311
export const FITBIT_DEFAULT_FOOD_FORM = 'DRY'

/** They outlive the visit to the consent page. */
export const codeVerifierKey = 'fitbit_code_verifier'
export const refererKey = 'fitbit_referer'
export const foodKey = 'fitbit_food'

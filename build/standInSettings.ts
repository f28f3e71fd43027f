import type { Settings } from '../src/helpers/settings/defaultSettings.ts'

/** The settings of an app that talks to the stand-in back end: for development, tests and measuring. */
export const standInSettings = (appOrigin: string, gatewayOrigin: string): Partial<Settings> => ({
  API_HOST: gatewayOrigin,
  SUBSCRIPTION_KEY: 'stand-in-main-key',
  DSP_API_HOST: `${gatewayOrigin}/accounts`,
  DSP_SUBSCRIPTION_KEY: 'stand-in-account-key',
  ZARN_API_HOST: `${gatewayOrigin}/food`,
  ZARN_SUBSCRIPTION_KEY: 'stand-in-food-key',
  PAYMENT_HOST: `${gatewayOrigin}/payments`,
  USE_PAYMENT_MODULE: 'true',
  CLIENT_ID: 'stand-in-client',
  HOST: appOrigin,
  ONE_TRUST_DOMAIN_SCRIPT: 'stand-in-consent',
  ONE_TRUST_SCRIPT: `${gatewayOrigin}/consent.js`,
  GOOGLE_MAPS_SCRIPT: `${gatewayOrigin}/maps.js`,
  FITBIT_BASE_URL: `${gatewayOrigin}/food-log`,
  FITBIT_AUTH_BASE_URL: `${gatewayOrigin}/food-log-consent`,
  FITBIT_CLIENT_ID: 'stand-in-food-log',
  SUPPORT_EMAIL: 'support@site.example',
})

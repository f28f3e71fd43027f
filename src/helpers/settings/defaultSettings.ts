/**
 * Every setting of a build, with the value that it has when nobody sets it.
 * `.env.example` says what each one is for.
 */
export const defaultSettings = {
  APP_NAME: 'Pirex',
  NOTIFICATION_APP_ID: 'Pirex',
  PORTAL_ENV_CODE: 'prod',
  BUILD_NUMBER: '',
  PUBLIC_URL: '',
  API_HOST: '',
  SUBSCRIPTION_KEY: '',
  DSP_API_HOST: '',
  DSP_SUBSCRIPTION_KEY: '',
  ZARN_API_HOST: '',
  ZARN_SUBSCRIPTION_KEY: '',
  PAYMENT_HOST: '',
  USE_PAYMENT_MODULE: 'false',
  CLIENT_ID: '',
  INSIGHTS_KEY: '',
  HOST: '',
  MOBILE_PACKAGE_NAME: '',
  ONE_TRUST_DOMAIN_SCRIPT: '',
  ONE_TRUST_SCRIPT: 'https://cdn.cookielaw.org/scripttemplates/otSDKStub.js',
  GOOGLE_MAPS_API_KEY: '',
  GOOGLE_MAPS_SCRIPT: 'https://maps.googleapis.com/maps/api/js',
  SERVICES: '',
  USE_MOCK_DATA: 'false',
  DEFAULT_THEME_JSON: '[]',
  USE_ACTION_LOGGER: '',
  USE_GUEST_ACCESS: '',
  ENABLE_OLD_ZARN_USER_MIGRATION: '',
  CONTENT_SQUARE_HOST: 'https://t.contentsquare.net',
  CONTENT_SQUARE_KEY: '',
  FITBIT_BASE_URL: 'https://api.fitbit.com',
  FITBIT_AUTH_BASE_URL: 'https://www.fitbit.com',
  FITBIT_CLIENT_ID: '',
  FITBIT_CLIENT_SECRET: '',
  SUPPORT_EMAIL: '',
}

export type Settings = typeof defaultSettings

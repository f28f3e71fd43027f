import { settings } from '@/helpers/settings/settings'

/** What somebody reads out to the support. Only a test build names its environment. */
export const getAppInformation = () => {
  const environment = settings.PORTAL_ENV_CODE.toUpperCase()
  return `${settings.APP_NAME} ${environment === 'PROD' ? '' : environment} ${settings.BUILD_NUMBER}`
}

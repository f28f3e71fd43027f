import { settings } from '@/helpers/settings/settings'

const apiBaseUrl = `${settings.API_HOST}/api/mobile`
const foodOrderingBaseUrl = settings.ZARN_API_HOST

const createInit = (subscriptionKey: string) => ({
  headers: { 'ocp-apim-subscription-key': subscriptionKey },
})

const twoMinutes = 120_000

/**
 * Which reads are answered from the cache, and for how long: paths of the main API, full addresses
 * of the others. The first pattern that matches counts. What has to be current is not among them, nor
 * are images, which the device keeps by themselves.
 */
const cacheableUrls: Record<string, number> = {
  '/v2/notification/inapplist': twoMinutes,
  '/v2/geolocations': twoMinutes,
  '/v2/site/contacts': twoMinutes,
  '/v2/facility{,/list}': twoMinutes,
  '/v2/content{,/homepage}': twoMinutes,
  '/v2/site/contentpage': twoMinutes,
  '**/v1/content/faq': twoMinutes,
}

/** What every call is built from. */
export const apiSettings = {
  apiHost: settings.API_HOST,
  apiBaseUrl,
  foodOrderingBaseUrl,
  apiInit: createInit(settings.SUBSCRIPTION_KEY),
  foodOrderingInit: createInit(settings.ZARN_SUBSCRIPTION_KEY),
  cacheableUrls,
  clientId: settings.CLIENT_ID,
  useMockData: settings.USE_MOCK_DATA === 'true',
}

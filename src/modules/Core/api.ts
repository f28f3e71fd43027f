/*
 * Bundles the Core functions meant for use through the module's api and merges their type into
 * `ServiceApis`, so an entry added to `api` is typed there too. The site's id and currency are
 * functions because the active site can change between calls.
 */
import { createPriceFormatter } from './api/createPriceFormatter'
import { getActiveSite } from './api/getActiveSite'
import { getContentPageIdByNavItemName } from './api/getContentPageIdByNavItemName'
import { getSetupOptions } from './api/getSetupOptions'

export const api = {
  getActiveSiteId: () => getActiveSite()?.id,
  getActiveSiteCurrency: () => getActiveSite()?.currency,
  createPriceFormatter,
  getSetupOptions,
  getContentPageIdByNavItemName,
}

declare module '@/helpers/modules/types' {
  interface ServiceApis {
    Core: typeof api
  }
}

import { apiSettings } from '@/helpers/fetch/apiSettings'
import { withoutQuery } from '@/helpers/fetch/withoutQuery'

/** A main-API address without base and query; the other services keep their host. */
export const getApiPath = (url: string) => withoutQuery(url).replace(apiSettings.apiBaseUrl, '')

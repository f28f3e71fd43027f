import { apiSettings } from './apiSettings'
import { createApi } from './createApi'

/** For the calls that are refused when their headers carry the subscription key. */
export const mainApiWithoutKey = createApi(apiSettings.apiBaseUrl, { headers: {} })

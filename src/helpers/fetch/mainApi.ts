/*
 * Ties `createApi` to the main settings, read once at import.
 */
import { apiSettings } from './apiSettings'
import { createApi } from './createApi'

export const mainApi = createApi(apiSettings.apiBaseUrl, apiSettings.apiInit)

/*
 * Ties `createApi` to the food ordering settings, read once at import.
 */
import { apiSettings } from './apiSettings'
import { createApi } from './createApi'

export const foodOrderingApi = createApi(
  apiSettings.foodOrderingBaseUrl,
  apiSettings.foodOrderingInit,
)

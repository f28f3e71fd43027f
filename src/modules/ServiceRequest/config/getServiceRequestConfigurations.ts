/*
 * Decides by brand whether request types come from the API; by default they do not.
 */
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

export const getServiceRequestConfigurations = () =>
  getBrandConfig({
    default: { requestTypesFromApi: false },
    rudozuzer: { requestTypesFromApi: true },
  })

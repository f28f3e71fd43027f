import { getBrandConfig } from '@/helpers/brand/getBrandConfig'

/** Whether the categories are the back end's request types, or `requestCategories`. */
export const getServiceRequestConfigurations = () =>
  getBrandConfig({
    default: { requestTypesFromApi: false },
    rudozuzer: { requestTypesFromApi: true },
  })

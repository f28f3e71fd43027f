import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Menus'
export const cacheVersion = '0.5'
/** Has the slice kept on the device. */
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  ProductsList: `${modulePath}/:facilityId/products`,
  ProductDetails: `${modulePath}/:facilityId/:id/:date`,
} as const

export const selectedProductListFiltersCacheKey = `${moduleId}_productList_filters`

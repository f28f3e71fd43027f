/*
 * Derives the module's paths and its storage key from one id.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'
import { menuPaths } from '@/helpers/modules/paths/menuPaths'

export const moduleId = 'Menus'
export const cacheVersion = '0.5'
export const modulePath = getModulePath(moduleId)

/**
 * A dish is addressed by all three: its facility, its id and the day.
 */
export const pagePaths = {
  Module: modulePath,
  ProductsList: menuPaths.Menus,
  ProductDetails: `${modulePath}/:facilityId/:id/:date`,
} as const

/**
 * Gives "Menus_productList_filters"; under another id, filters stored before are no longer found.
 */
export const selectedProductListFiltersCacheKey = `${moduleId}_productList_filters`

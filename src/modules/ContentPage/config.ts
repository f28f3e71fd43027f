/*
 * Derives the paths from the module id; a page is addressed by its `navItemName`.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'ContentPage'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  Details: `${modulePath}/:navItemName`,
} as const

/*
 * Names the module and derives its paths, so that routes and links share one pattern.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Sites'
export const cacheVersion = '0.2'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  SiteDetails: `${modulePath}/:id/details`,
} as const

/*
 * Defines the module's id, cache version and paths; the details path carries an item's id.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Content'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  ContentDetails: `${modulePath}/:id/details`,
} as const

/*
 * Derives the module's path from its id; its one page has that same path.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Occupancy'
export const cacheVersion = '0.1'
export const modulePath = getModulePath(moduleId)

export const pagePaths = { Module: modulePath } as const

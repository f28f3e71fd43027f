/*
 * Holds the module's id and paths; details live at modulePath/:id/details.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Accomodation'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  StayDetails: `${modulePath}/:id/details`,
} as const

import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Events'
export const cacheVersion = '3'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  EventDetails: `${modulePath}/details/:id`,
} as const

/** The address that links to an event have had from the start. */
export const sharedPath = `${modulePath}/:id/details` as const

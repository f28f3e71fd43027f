/*
 * The paths follow from `moduleId`, which has to be the name of the folder.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'ZaDav'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = { Module: modulePath } as const

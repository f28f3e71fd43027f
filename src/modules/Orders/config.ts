/*
 * Derives the module's path from its id and offers it as its only page.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Orders'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = { Module: modulePath } as const

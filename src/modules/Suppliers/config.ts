/*
 * Names the module and builds its paths from that name, so links and routes share one source.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Suppliers'
export const cacheVersion = '0.1'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  SupplierDetails: `${modulePath}/:id/details`,
} as const

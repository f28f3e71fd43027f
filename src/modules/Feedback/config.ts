/*
 * Names the module and derives its page paths from one base: if that is `/feedback`, the form is
 * at `/feedback/form`.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Feedback'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  /** Shows the page of `Module`. */
  Create: `${modulePath}/create`,
  Form: `${modulePath}/form`,
  Success: `${modulePath}/success`,
  Failure: `${modulePath}/failure`,
} as const

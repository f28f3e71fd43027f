/*
 * Names the module, derives the paths of its pages from that name and limits how long written
 * answers may be.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Surveys'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  Survey: `${modulePath}/:id`,
  Success: `${modulePath}/success`,
} as const

/** In characters. */
export const shortAnswerMaxLengh = 40
export const longAnswerMaxLengh = 255

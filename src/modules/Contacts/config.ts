/*
 * Derives the module's path from its id and builds the paths of its pages on it, so they move
 * together.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Contacts'
export const cacheVersion = '0'
export const modulePath = getModulePath(moduleId)

export const pagePaths = {
  Module: modulePath,
  ContactForm: `${modulePath}/form`,
  FormSubmissionSuccess: `${modulePath}/success`,
  FormSubmissionFailure: `${modulePath}/failure`,
} as const

/*
 * Holds the module's id, its route patterns and the limits of the answer fields.
 */
import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Review'
export const cacheVersion = '0.1'
export const modulePath = getModulePath(moduleId)

/**
 * The form's pattern needs a type and a facility; a dish adds two more parts, as in
 * /review/menuItem/1/20/300.
 */
export const pagePaths = {
  Module: modulePath,
  SubmitSuccess: `${modulePath}/success`,
  FacilityReview: `${modulePath}/facilities`,
  ReviewForm: `${modulePath}/:reviewType/:facilityId/:menuId?/:foodItemId?`,
} as const

export const defaultValues = {
  minQuestionRange: 0,
  maxQuestionRange: 10,
  initialQuestionRange: 5,
  textAreaMaxLength: 2000,
} as const

import { getModulePath } from '@/helpers/modules/getModulePath'

export const moduleId = 'Stamps'
export const cacheVersion = '0.1'
export const modulePath = getModulePath(moduleId)

export const pagePaths = { Module: modulePath } as const

export const defaultValues = {
  /** How long a redeemed reward can be shown at the till. */
  redeemTimeInSeconds: 60,
} as const

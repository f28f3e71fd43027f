/*
 * Defines by brand which steps lead to a new request and where their pages are. By default the
 * place comes first and the description second; rudozuzer starts with a description of its own
 * kind and has no page for the place. The ends are the same for both: confirmation, then success
 * or failure.
 */
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { pagePaths } from '../config'

export const SERVICE_REQUEST_STEPS = {
  LOCATE: 'locate',
  MANUAL_DESCRIBE: 'manualDescribe',
  DESCRIBE: 'describe',
  CONFIRM: 'confirm',
  SUCCESS: 'success',
  FAILED: 'failed',
} as const

/**
 * Has the same name as the constant, so that one import serves as both the values and their union
 * type.
 */
export type SERVICE_REQUEST_STEPS =
  (typeof SERVICE_REQUEST_STEPS)[keyof typeof SERVICE_REQUEST_STEPS]

/**
 * The initialStep is the first entry of steps in both configurations below.
 */
export interface TunnelConfiguration {
  initialStep: SERVICE_REQUEST_STEPS
  steps: SERVICE_REQUEST_STEPS[]
  /** Absent where the place is part of the description, or known before. */
  pathToLocate?: string
  pathToDescribe: string
}

const { LOCATE, MANUAL_DESCRIBE, DESCRIBE, CONFIRM, SUCCESS, FAILED } = SERVICE_REQUEST_STEPS
const pathToDescribe = `${pagePaths.Create}/describe`

/** The way to a new request. */
export const tunnelConfiguration = getBrandConfig<TunnelConfiguration>({
  default: {
    initialStep: LOCATE,
    steps: [LOCATE, DESCRIBE, CONFIRM, SUCCESS, FAILED],
    pathToLocate: `${pagePaths.Create}/locate`,
    pathToDescribe,
  },
  rudozuzer: {
    initialStep: MANUAL_DESCRIBE,
    steps: [MANUAL_DESCRIBE, CONFIRM, SUCCESS, FAILED],
    pathToDescribe,
  },
})

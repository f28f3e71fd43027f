/*
 * A constant action without a payload, so one object serves for every dispatch.
 */
import type { CoreAction } from '../types/CoreAction'

export const clearErrors: CoreAction = { type: 'CLEAR_ERRORS' }

/*
 * Dispatches an action, first made of the arguments if it is a function; without one, nothing
 * happens.
 */
import type { AppDispatch } from '@/helpers/store/types'
import type { CallAction } from './types'

export const tellProgress = <Args extends object>(
  dispatch: AppDispatch,
  action: CallAction<Args> | undefined,
  args: Args,
) => action && dispatch(typeof action === 'function' ? action(args) : action)

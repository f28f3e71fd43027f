/*
 * Builds the action that stores a link; the caller dispatches it.
 */
import type { AppAction } from '@/helpers/store/types'
import type { FitbitLink } from '../types/FitbitLink'

export const persistFitbitToken = (link: FitbitLink): AppAction => ({
  type: 'PERSIST_FITBIT_TOKEN',
  link,
})

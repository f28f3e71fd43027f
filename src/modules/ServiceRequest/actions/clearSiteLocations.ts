/*
 * Makes the action `LOCATIONS_CLEAR`, which names no site.
 */
import type { AppAction } from '@/helpers/store/types'

export const clearSiteLocations = (): AppAction => ({ type: 'LOCATIONS_CLEAR' })

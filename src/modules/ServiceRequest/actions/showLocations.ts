import { parse } from 'valibot'
import type { AsyncAction } from '@/helpers/store/types'
import { selectLocations } from '../helpers/selectLocations'
import { LocationsAnswer, type RequestLocation } from '../types/RequestLocation'

/** What each list was read from. */
const sources = new WeakMap<RequestLocation[], string>()

/**
 * Shows all places of a site, which come as one text. Says whether they are new: the same ones again
 * would have the page sort twenty thousand of them once more.
 */
export const showLocations =
  (siteId: string, places: string): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    if (sources.get(selectLocations(getState())) === places) return false
    const locations = parse(LocationsAnswer, JSON.parse(places))
    sources.set(locations, places)
    dispatch({ type: 'LOCATIONS_RETRIEVED', siteId, locations, isUserSearch: false })
    // The user may have left the site, or the app, since it was asked for them.
    return selectLocations(getState()) === locations
  }

/*
 * Holds the geographies and the language, which the root reducer carries through a reset. Choosing
 * a geography changes nothing in this state: it passes the known list to `storeRegionCode`, so the
 * list has to arrive first.
 */
import { type InferOutput, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'
import { storeRegionCode } from './storeRegionCode'

/** A part of the world with a back end of its own, chosen at login. */
export const Geography = object({ code: string(), name: text, regionCode: maybe(string()) })
export type Geography = InferOutput<typeof Geography>

/** What belongs to no user and stays after a logout. */
export interface SharedState {
  geographies: { list: Geography[]; defaultGeoCode?: string }
  language: { currentLanguageCode: string; isUserSelected?: boolean }
}

export type SharedAction =
  | { type: 'GEOGRAPHIES_RETURNED'; geographiesList: Geography[]; defaultGeoCode?: string }
  | { type: 'GEOGRAPHY_SET'; geoCode: string }
  | { type: 'APPLY_LANGUAGE'; code: string; isUserSelected?: boolean }

export const sharedDefaultState: SharedState = {
  geographies: { list: [] },
  language: { currentLanguageCode: 'en-US', isUserSelected: false },
}

export const sharedReducer = (state = sharedDefaultState, action: SharedAction): SharedState => {
  switch (action.type) {
    case 'GEOGRAPHIES_RETURNED':
      // Replaces both together: an answer without a default also removes the former one.
      return {
        ...state,
        geographies: { list: action.geographiesList, defaultGeoCode: action.defaultGeoCode },
      }
    case 'GEOGRAPHY_SET':
      storeRegionCode(state.geographies.list, action.geoCode)
      // The same object goes back, so whoever selects this slice sees no change.
      return state
    case 'APPLY_LANGUAGE':
      // Without `isUserSelected` in the action, a flag that was true before becomes undefined.
      return {
        ...state,
        language: { currentLanguageCode: action.code, isUserSelected: action.isUserSelected },
      }
    default:
      return state
  }
}

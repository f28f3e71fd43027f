/*
 * Searches the places of a site on the user's behalf, with the call settings that
 * `getAllLocations` uses too.
 */
import type { InferOutput } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { LocationsAnswer } from '../types/RequestLocation'
import { type LocationSearch, locationSearch } from './locationSearch'

/** Adds what is found to the places that are there. */
export const searchLocations = createApiAction<LocationSearch, InferOutput<typeof LocationsAnswer>>(
  {
    ...locationSearch,
    answer: LocationsAnswer,
    then: {
      // `isUserSearch` tells these finds from the full list, which `showLocations` dispatches
      // under the same type with false.
      200: (locations, dispatch, { siteId, locationtext }) =>
        dispatch({
          type: 'LOCATIONS_RETRIEVED',
          siteId,
          locations,
          locationtext,
          isUserSearch: true,
        }),
      other: failWith('Error searching locations'),
    },
  },
)

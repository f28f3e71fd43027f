/*
 * Holds the module's part of the store: the sites on offer and those visited lately. getSites
 * fetches the former and, on a 200, dispatches them to the reducer, while a visit arrives as an
 * action of its own. keptFields describes both lists for persistence.
 */
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { Site, SitesAnswer } from '@/modules/Core/types/Site'
import { mockResponse } from './mockResponse'

interface SitesState {
  /** The sites that the user may choose. */
  list: Site[]
  /** Where the user was before, the last one first. */
  visited: Site[]
}

/**
 * Sorted by origin: the list comes from the back end, the visited sites arise in the app.
 */
export const keptFields: KeptFields<SitesState> = {
  answers: { list: listOf(Site) },
  own: { visited: listOf(Site) },
}

type SitesAction =
  { type: 'SITE_FETCHING_SUCCESS'; sites: Site[] } | { type: 'ADD_LAST_VISITED_SITE'; site: Site }

export const getSites = createApiAction<object, SitesAnswer>({
  argConfig: {},
  preRequest: mainApi('GET', '/v4/sites/available-sites'),
  answer: SitesAnswer,
  then: {
    200: ({ sites }, dispatch) => dispatch({ type: 'SITE_FETCHING_SUCCESS', sites }),
    other: failWith('Error fetching sites'),
  },
  mock: mockResponse.getSites,
})

const initialState: SitesState = { list: [], visited: [] }

const MAX_VISITED_SITES_TO_DISPLAY = 4

export const sitesReducer = (state = initialState, action: SitesAction): SitesState => {
  switch (action.type) {
    case 'SITE_FETCHING_SUCCESS':
      // Replaces the whole list, so a site that is absent from the new answer is gone.
      return { ...state, list: action.sites }
    case 'ADD_LAST_VISITED_SITE': {
      const others = state.visited.filter(({ id }) => id !== action.site.id)
      // Cut after the insertion: E in front of D, A, C, B makes five, and B falls off.
      const visited = [action.site, ...others].slice(0, MAX_VISITED_SITES_TO_DISPLAY)
      return { ...state, visited }
    }
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Sites: SitesAction
  }

  interface RootState {
    /**
     * Optional, so whoever reads the slice has to cope with undefined, as useSites does.
     */
    Sites?: SitesState
  }
}

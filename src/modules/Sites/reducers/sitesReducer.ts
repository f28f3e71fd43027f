/*
 * Computes the next state of the sites on offer and of those visited lately, without changing the
 * old one.
 */
import type { SitesAction } from '../types/SitesAction'
import type { SitesState } from '../types/SitesState'

const MAX_VISITED_SITES_TO_DISPLAY = 4

const initialState: SitesState = {
  list: [],
  visited: [],
}

export const sitesReducer = (state = initialState, action: SitesAction): SitesState => {
  switch (action.type) {
    case 'SITE_FETCHING_SUCCESS':
      return { ...state, list: action.sites }
    case 'ADD_LAST_VISITED_SITE': {
      // Removed first, so that a repeated visit moves a site to the front and does not list it
      // twice.
      const others = state.visited.filter(({ id }) => id !== action.site.id)
      const visited = [action.site, ...others].slice(0, MAX_VISITED_SITES_TO_DISPLAY)
      return { ...state, visited }
    }
    default:
      return state
  }
}

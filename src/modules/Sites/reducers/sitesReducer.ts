import type { SitesAction } from '../types/SitesAction'
import type { SitesState } from '../types/SitesState'

const MAX_VISITED_SITES_TO_DISPLAY = 4

const initialState: SitesState = {
  list: [],
  visited: [],
  loading: false,
}

export const sitesReducer = (state = initialState, action: SitesAction): SitesState => {
  switch (action.type) {
    case 'SITES_FETCHING':
      return { ...state, loading: true }
    case 'SITE_FETCHING_SUCCESS':
      // Whoever has asked may have signed out in the meantime.
      return state.loading ? { ...state, list: action.sites, loading: false } : state
    case 'SITES_FETCHED':
      return { ...state, loading: false }
    case 'ADD_LAST_VISITED_SITE': {
      const others = state.visited.filter(({ id }) => id !== action.site.id)
      const visited = [action.site, ...others].slice(0, MAX_VISITED_SITES_TO_DISPLAY)
      return { ...state, visited }
    }
    default:
      return state
  }
}

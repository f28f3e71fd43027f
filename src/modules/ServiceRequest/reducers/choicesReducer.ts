/*
 * Keeps the places, templates, request types and sites for a new request. A search for places, or
 * a call for types, first notes its site; the answer counts only if it names the same one, so the
 * noting action has to come first. Templates are held by `assetTypeId`, side by side.
 */
import type { RequestLocation } from '../types/RequestLocation'
import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestState } from '../types/ServiceRequestState'

/** Adds those that are not there yet. */
const addLocations = (held: RequestLocation[], found: RequestLocation[]) => [
  ...new Map([...held, ...found].map(location => [location.id, location])).values(),
]

/**
 * What there is to choose from for a new request. Late answers, for a site that the user has
 * left in the meantime, change nothing.
 */
export const choicesReducer = (
  state: ServiceRequestState,
  action: ServiceRequestAction,
): ServiceRequestState => {
  switch (action.type) {
    case 'LOCATIONS_SEARCHING': {
      const { siteId } = action
      // A new search on the same site keeps its places in the meantime; another site starts empty.
      const locations = siteId === state.locationsSiteId ? state.locations : []
      return { ...state, locations, locationsSiteId: siteId }
    }
    case 'LOCATIONS_RETRIEVED': {
      if (action.siteId !== state.locationsSiteId || action.locationtext === '') return state
      // Hits of a user's search join the list by id: a known place keeps its position but takes
      // the new values. Other answers replace the list.
      const locations = action.isUserSearch
        ? addLocations(state.locations, action.locations)
        : action.locations
      return { ...state, locations }
    }
    case 'TEMPLATES_RETRIEVED': {
      const { assetTypeId, templates } = action
      return { ...state, templates: { ...state.templates, [assetTypeId]: templates } }
    }
    // For another site the types become undefined, not an empty list, until its answer is there.
    case 'SERVICE_REQUEST_TYPES_REQUEST': {
      const { siteId } = action
      return {
        ...state,
        requestTypes: siteId === state.requestTypesSiteId ? state.requestTypes : undefined,
        requestTypesSiteId: siteId,
      }
    }
    case 'SERVICE_REQUEST_TYPES_SUCCESS':
      if (action.siteId !== state.requestTypesSiteId) return state
      return { ...state, requestTypes: action.requestTypes }
    case 'SERVICE_REQUEST_SITES_SUCCESS':
      return { ...state, sites: action.sites }
    default:
      return state
  }
}

import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { addLocations } from './addLocations'

/**
 * What there is to choose from for a new request. Late answers, for a site or a name that the user
 * has left in the meantime, change nothing.
 */
export const choicesReducer = (
  state: ServiceRequestState,
  action: ServiceRequestAction,
): ServiceRequestState => {
  const lock = (name: string, isRunning = false) => ({ ...state.locks, [name]: isRunning })
  switch (action.type) {
    case 'LOCATIONS_SEARCHING': {
      const { siteId } = action
      const locations = siteId === state.locationsSiteId ? state.locations : []
      return {
        ...state,
        locations,
        locationsSiteId: siteId,
        locks: lock('searchLocations', true),
      }
    }
    case 'LOCATIONS_SEARCHED':
      if (action.siteId !== state.locationsSiteId) return state
      return { ...state, locks: lock('searchLocations') }
    case 'LOCATIONS_RETRIEVED': {
      if (action.siteId !== state.locationsSiteId) return state
      const next = { ...state, locks: lock('searchLocations') }
      if (action.locationtext === '') return next
      const locations = action.isUserSearch
        ? addLocations(state.locations, action.locations)
        : action.locations
      return { ...next, locations }
    }
    case 'TEMPLATES_RETRIEVED': {
      const { assetTypeId, templates } = action
      return { ...state, templates: { ...state.templates, [assetTypeId]: templates } }
    }
    case 'SITE_CONTACTS_FETCHING':
      return {
        ...state,
        siteContacts: [],
        siteContactsSearch: action.search,
        locks: lock('getServiceRequestContacts', true),
      }
    case 'SITE_CONTACTS_FETCHED':
    case 'SITE_CONTACTS_RETRIEVED': {
      if (action.search !== state.siteContactsSearch) return state
      const siteContacts = action.type === 'SITE_CONTACTS_RETRIEVED' ? action.siteContacts : []
      return { ...state, siteContacts, locks: lock('getServiceRequestContacts') }
    }
    case 'SERVICE_REQUEST_TYPES_REQUEST': {
      const { siteId } = action
      return {
        ...state,
        requestTypes: siteId === state.requestTypesSiteId ? state.requestTypes : undefined,
        requestTypesSiteId: siteId,
        locks: lock('getServiceRequestTypes', true),
      }
    }
    case 'SERVICE_REQUEST_TYPES_FAILURE':
    case 'SERVICE_REQUEST_TYPES_SUCCESS': {
      if (action.siteId !== state.requestTypesSiteId) return state
      const { requestTypes } = 'requestTypes' in action ? action : state
      return { ...state, requestTypes, locks: lock('getServiceRequestTypes') }
    }
    case 'SERVICE_REQUEST_SITES_SUCCESS':
      return { ...state, sites: action.sites }
    default:
      return state
  }
}

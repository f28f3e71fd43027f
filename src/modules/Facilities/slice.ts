import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { putSiteItem } from '@/helpers/siteItems/putSiteItem'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import { Facility } from './types/Facility'

type FacilitiesAction =
  | { type: 'FACILITIES_SUCCESS_ALL'; siteId: string; facilities: Facility[] }
  | { type: 'FACILITIES_SUCCESS_ONE'; item: Facility }

type FacilitiesState = SiteItems<Facility>

export const keptFields: KeptFields<FacilitiesState> = { answers: siteItemsOf(Facility) }

const initialState: FacilitiesState = { data: {}, list: {} }

export const facilitiesReducer = (
  state = initialState,
  action: FacilitiesAction,
): FacilitiesState => {
  switch (action.type) {
    case 'FACILITIES_SUCCESS_ALL':
      return putSiteItems(state, action.siteId, action.facilities)
    case 'FACILITIES_SUCCESS_ONE':
      return { ...state, ...putSiteItem(state, action.item) }
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Facilities: FacilitiesAction
  }

  interface RootState {
    Facilities?: FacilitiesState
  }
}

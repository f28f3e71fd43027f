import type { FacilitiesAction } from '../types/FacilitiesAction'
import type { FacilitiesState } from '../types/FacilitiesState'

const initialState: FacilitiesState = { data: {}, list: {} }

export const facilitiesReducer = (
  state = initialState,
  action: FacilitiesAction,
): FacilitiesState => {
  switch (action.type) {
    case 'FACILITIES_SUCCESS_ALL': {
      const { siteId, facilities } = action
      const data = { ...state.data }
      for (const facility of facilities) data[facility.id] = { ...data[facility.id], ...facility }
      return { data, list: { ...state.list, [siteId]: facilities.map(({ id }) => id) } }
    }
    case 'FACILITIES_SUCCESS_ONE':
      return { ...state, data: { ...state.data, [action.id]: action.item } }
    default:
      return state
  }
}

/*
 * Keeps the stays in one list, to which both the answer with all stays and the one with a single
 * stay are written. The first decides which stays there are and in what order; the second replaces
 * a stay in its place or appends it.
 */
import { isSameId } from '@/helpers/records/findById'
import type { AccomodationAction } from '../types/AccomodationAction'
import type { AccomodationState } from '../types/AccomodationState'

const initialState: AccomodationState = { list: [] }

export const accomodationReducer = (
  state = initialState,
  action: AccomodationAction,
): AccomodationState => {
  const { list } = state
  const find = (id: string) => list.find(stay => isSameId(stay.id, id))
  switch (action.type) {
    case 'STAYS_SUCCESS':
      // What only the details tell stays as it was known.
      return { ...state, list: action.stays.map(stay => ({ ...find(stay.id), ...stay })) }
    case 'STAY_DETAILS_SUCCESS': {
      const { stay } = action
      const known = find(stay.id)
      const merged = { ...known, ...stay }
      return {
        ...state,
        list: known ? list.map(other => (other === known ? merged : other)) : [...list, merged],
      }
    }
    case 'STAY_OUTDATED': {
      const known = find(action.stayId)
      // Overwrites just these two fields. The next details that are read fill them again through
      // the merge above.
      const outdated = { status: '', action: undefined }
      return {
        ...state,
        list: list.map(stay => (stay === known ? { ...stay, ...outdated } : stay)),
      }
    }
    default:
      return state
  }
}

import type { AccomodationAction } from '../types/AccomodationAction'
import type { AccomodationState } from '../types/AccomodationState'

const initialState: AccomodationState = { list: [], locks: { postCustomAction: {} } }

export const accomodationReducer = (
  state = initialState,
  action: AccomodationAction,
): AccomodationState => {
  const { list } = state
  const find = (id: string) => list.find(stay => stay.id === id)
  const lock = (url: string, isPosting: boolean) => ({
    ...state,
    locks: { postCustomAction: { ...state.locks.postCustomAction, [url]: isPosting } },
  })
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
    case 'CUSTOM_ACTION_POSTING':
      return lock(action.url, true)
    case 'CUSTOM_ACTION_POSTED':
      return lock(action.url, false)
    default:
      return state
  }
}

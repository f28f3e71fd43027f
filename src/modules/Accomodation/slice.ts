/*
 * Holds the stays of the module and the requests around them. Reading the list or a single stay
 * dispatches the answer to the reducer, which merges both kinds into one list. Posting an action
 * leaves the store as it is, so the caller has to read the stay again, or dispatch that it is
 * outdated if this fails. The declarations at the end make the slice and its actions known to the
 * types of the shared store.
 */
import { listOf } from '@/helpers/answers/listOf'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { isSameId } from '@/helpers/records/findById'
import { mockResponse } from './mockResponse'
import { StayDetailsAnswer, StayItem, StaysAnswer } from './types/StayItem'

interface AccomodationState {
  list: StayItem[]
}

/**
 * The schema is the one with optional details, as the list mixes stays that only the list has told
 * of with stays read in full.
 */
export const keptFields: KeptFields<AccomodationState> = { answers: { list: listOf(StayItem) } }

type AccomodationAction =
  | { type: 'STAYS_SUCCESS'; stays: StaysAnswer['stays'] }
  | { type: 'STAY_DETAILS_SUCCESS'; stay: StayItem }
  /** Something was done, and what that has changed could not be read. */
  | { type: 'STAY_OUTDATED'; stayId: string }

export const getStays = createApiAction<{ departureDateOnAfter?: string }, StaysAnswer>({
  argConfig: {
    departureDateOnAfter: {
      toQueryString: true,
      // As a function it need not fix the day when the module is loaded. Departures from 100 days
      // ago onwards are asked for.
      defaultValue: () => formatDay(getDayAfter(-100)),
    },
  },
  preRequest: mainApi('GET', '/v3/stays'),
  answer: StaysAnswer,
  then: {
    200: ({ stays }, dispatch) => dispatch({ type: 'STAYS_SUCCESS', stays }),
    other: failWith('Error fetching stays'),
  },
  mock: mockResponse.getStays,
})

interface StayDetailsArgs {
  stayId: string
  preferredLanguage?: string
  /** The address of what was just done, if that is why it is read. */
  after?: string
}

/**
 * The id goes into the route and the language into the query. "after" is assigned to neither: it
 * lets others tell from the arguments of a running read which action it follows.
 */
export const getStayDetails = createApiAction<StayDetailsArgs, StayDetailsAnswer>({
  argConfig: {
    stayId: { toRoute: true },
    preferredLanguage: { toQueryString: true, defaultValue: getLanguageCode },
    after: {},
  },
  preRequest: mainApi('GET', '/v3/stays/:stayId'),
  answer: StayDetailsAnswer,
  then: {
    200: (stay, dispatch) => dispatch({ type: 'STAY_DETAILS_SUCCESS', stay }),
    other: failWith('Error fetching stay details'),
  },
  mock: mockResponse.getStayDetails,
})

/**
 * Only the init of a POST is taken from here, since the request below makes its address with its
 * own urlConstructor.
 */
const { init } = mainApi('POST', '')

/** Has something done that a stay offers: read it again afterwards. */
export const postCustomAction = createApiAction<{ url: string }>({
  argConfig: { url: {} },
  /** The address is a full one, of the API host. */
  preRequest: { init, urlConstructor: ({ url }) => `${url}` },
  then: {
    200: () => {},
    other: failWith('Error posting the action of a stay'),
  },
  mock: mockResponse.postCustomAction,
})

const initialState: AccomodationState = { list: [] }

export const accomodationReducer = (
  state = initialState,
  action: AccomodationAction,
): AccomodationState => {
  const { list } = state
  const find = (id: string) => list.find(stay => isSameId(stay.id, id))
  switch (action.type) {
    // Stays missing in the answer are dropped: a known list of a and b and an answer of b and c
    // give b and c, where b keeps its room and actions.
    case 'STAYS_SUCCESS':
      // What only the details tell stays as it was known.
      return { ...state, list: action.stays.map(stay => ({ ...find(stay.id), ...stay })) }
    case 'STAY_DETAILS_SUCCESS': {
      const { stay } = action
      const known = find(stay.id)
      // The answer is spread last, so it wins field by field. For an unknown stay there is nothing
      // to spread before it, and it is appended as it came.
      const merged = { ...known, ...stay }
      return {
        ...state,
        list: known ? list.map(other => (other === known ? merged : other)) : [...list, merged],
      }
    }
    case 'STAY_OUTDATED': {
      // A stay that is not in the list gives undefined here, which equals no entry, so no stay is
      // changed.
      const known = find(action.stayId)
      // Undefined, unlike an empty list, means that the actions are not known, as with a stay that
      // only the list has told of.
      const outdated = { status: '', action: undefined }
      return {
        ...state,
        list: list.map(stay => (stay === known ? { ...stay, ...outdated } : stay)),
      }
    }
    // Returning the same object lets selectors see that nothing has changed.
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Accomodation: AccomodationAction
  }

  interface RootState {
    Accomodation?: AccomodationState
  }
}

/*
 * Asks the back end for events, their details, their subjects and the stars, and keeps the answers
 * in one slice of the store. Each request hands its successful answer to a handler, which
 * dispatches a plain action, and the reducer turns that into the next state. Requests and reducer
 * share `newStars`: it lets a star that was confirmed while events were being fetched outlive an
 * answer that doesn't know it yet.
 */
import { getWindowEnd, getWindowStart } from '@/helpers/dates/dateWindow'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { findById } from '@/helpers/records/findById'
import { getOwn } from '@/helpers/records/getOwn'
import { putSiteItem } from '@/helpers/siteItems/putSiteItem'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import { keepImage } from '@/modules/Core/api/keepImage'
import { eventsConfig } from './config/eventsConfig'
import { mockResponse } from './mockResponse'
import { EventAnswer, EventItem, EventsAnswer } from './types/EventItem'
import { type EventPreference, PreferencesAnswer } from './types/EventPreference'

interface EventsState extends SiteItems<EventItem> {
  preferences: EventPreference[]
  /** By the event's id: what has changed since events were last asked for, and their answer may not know. */
  newStars: Record<string, boolean>
}

/**
 * The subjects use the same list schema as their answer, so the two can't drift apart. `newStars`
 * is not named here: it matters only between a request and its answer.
 */
export const keptFields: KeptFields<EventsState> = {
  answers: { ...siteItemsOf(EventItem), preferences: PreferencesAnswer.entries.preferences },
}

type EventsAction =
  | { type: 'LIST_FETCHING' }
  | { type: 'ONE_FETCHING' }
  | { type: 'LIST_SUCCESS'; siteId: string; list: EventItem[] }
  | { type: 'ONE_SUCCESS'; event: EventItem }
  | { type: 'INTEREST_PERSISTED'; eventId: string; isUserInterested: boolean }
  | { type: 'PREFERENCES_SUCCESS'; preferences: EventPreference[] }

interface ListArgs {
  siteId: string
  startDate?: string
  endDate?: string
  flushcache?: boolean
}

export const getList = createApiAction<ListArgs, EventsAnswer>({
  argConfig: {
    siteId: { toQueryString: true },
    startDate: { toQueryString: true, defaultValue: getWindowStart },
    endDate: { toQueryString: true, defaultValue: getWindowEnd },
    flushcache: { toQueryString: true, defaultValue: () => false },
  },
  preRequest: mainApi('GET', '/v3/event/list'),
  lockAction: { type: 'LIST_FETCHING' },
  answer: EventsAnswer,
  then: {
    // The answer doesn't name its site, so that comes from the arguments: the list is filed under
    // the site that was asked for, even if the user has moved to another one meanwhile.
    200: ({ events }, dispatch, { siteId }) =>
      dispatch({ type: 'LIST_SUCCESS', siteId, list: events }),
    other: failWith('Error fetching events list'),
  },
  mock: mockResponse.getList,
})

/** The page says in its own words why somebody can't see an event. */
const leaveToPage = () => {}

/**
 * The version in the path is read once, when this module loads; a later change of the config
 * doesn't reach this request.
 */
export const getOne = createApiAction<{ id: string }, EventAnswer>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', `/${eventsConfig().detailsApiVersion}/event`),
  lockAction: { type: 'ONE_FETCHING' },
  answer: EventAnswer,
  then: {
    // Details bring whole images, while the state holds ids, as the lists do. Images with the ids
    // 'a' and 'b' are stored as ['a', 'b'], and the first one goes to `keepImage`, which gets
    // undefined when there are none.
    200: ({ images, ...event }, dispatch) => {
      dispatch(keepImage(images[0]))
      dispatch({ type: 'ONE_SUCCESS', event: { ...event, images: images.map(({ id }) => id) } })
    },
    400: leaveToPage,
    403: leaveToPage,
    other: failWith('Error fetching event details'),
  },
  mock: mockResponse.getOne,
})

export const getPreferences = createApiAction<object, PreferencesAnswer>({
  argConfig: {},
  preRequest: mainApi('GET', '/v2/preferences'),
  answer: PreferencesAnswer,
  then: {
    200: ({ preferences }, dispatch) => dispatch({ type: 'PREFERENCES_SUCCESS', preferences }),
    other: failWith('Error fetching preferences'),
  },
  mock: mockResponse.getPreferences,
})

interface Interest {
  eventId: string
  isUserInterested: boolean
}

interface ToggleInterestArgs extends Interest {
  siteId: string
  EventPreferences?: Interest[]
  startDate?: string
  endDate?: string
}

/** Marks an event with a star, or takes it away. The star is there when the back end has it. */
export const toggleInterest = createApiAction<ToggleInterestArgs>({
  argConfig: {
    eventId: {},
    isUserInterested: {},
    EventPreferences: {
      toBody: true,
      // Callers give one event, the back end takes a list: event '7' with true goes out as [{
      // eventId: '7', isUserInterested: true }]. The two fields have no `toBody` of their own, but
      // the 202 handler still reads them from the arguments.
      defaultValue: ({ eventId, isUserInterested }) => [{ eventId, isUserInterested }],
    },
    siteId: { toBody: true },
    startDate: { toBody: true, defaultValue: getWindowStart },
    endDate: { toBody: true, defaultValue: getWindowEnd },
  },
  preRequest: mainApi('POST', '/v2/event/updatepreference'),
  then: {
    // No action goes out before this answer, so a failed request leaves no star to take back.
    202: (_, dispatch, { eventId, isUserInterested }) =>
      dispatch({ type: 'INTEREST_PERSISTED', eventId, isUserInterested }),
    other: failWith('Error posting event interest.'),
  },
  mock: mockResponse.toggleInterest,
})

export const defaultState: EventsState = { data: {}, list: {}, preferences: [], newStars: {} }

const putEvent = (state: EventsState, event: EventItem) => ({
  ...state,
  ...putSiteItem(state, event),
})

/**
 * With `??` a noted false wins as well: a star just taken away stays away though the answer still
 * says true. An event without a note takes the answer's word.
 */
const keepNewStar = ({ newStars }: EventsState, event: EventItem) => ({
  ...event,
  isUserInterested: findById(newStars, event.id) ?? event.isUserInterested,
})

export const eventsReducer = (state = defaultState, action: EventsAction): EventsState => {
  switch (action.type) {
    case 'LIST_FETCHING':
    case 'ONE_FETCHING':
      // Notes are dropped when a request starts, not when its answer comes: a star set in between
      // must still be there for `keepNewStar`.
      return { ...state, newStars: {} }
    case 'LIST_SUCCESS': {
      const events = action.list.map(event => keepNewStar(state, event))
      return { ...state, ...putSiteItems(state, action.siteId, events) }
    }
    case 'ONE_SUCCESS':
      return putEvent(state, keepNewStar(state, action.event))
    case 'INTEREST_PERSISTED': {
      const { eventId, isUserInterested } = action
      const event = getOwn(state.data, eventId)
      // The note is written even for an event that `data` doesn't hold, so that an answer on its
      // way can pick it up; a known event changes at once, too.
      const next = { ...state, newStars: { ...state.newStars, [eventId]: isUserInterested } }
      return event ? putEvent(next, { ...event, isUserInterested }) : next
    }
    case 'PREFERENCES_SUCCESS':
      return { ...state, preferences: action.preferences }
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Events: EventsAction
  }

  interface RootState {
    Events?: EventsState
  }
}

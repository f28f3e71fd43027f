/*
 * Keeps the events, the lists, the preferences and the stars that were saved since a fetch last
 * began. An answer may have been written before such a star was saved, so the saved value wins
 * when events are stored.
 */
import { findById } from '@/helpers/records/findById'
import { getOwn } from '@/helpers/records/getOwn'
import { putSiteItem } from '@/helpers/siteItems/putSiteItem'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { EventItem } from '../types/EventItem'
import type { EventsAction } from '../types/EventsAction'
import type { EventsState } from '../types/EventsState'

export const defaultState: EventsState = { data: {}, list: {}, preferences: [], newStars: {} }

const putEvent = (state: EventsState, event: EventItem) => ({
  ...state,
  ...putSiteItem(state, event),
})

/**
 * A saved false also wins over a true in the answer, since only null and undefined fall through.
 */
const keepNewStar = ({ newStars }: EventsState, event: EventItem) => ({
  ...event,
  isUserInterested: findById(newStars, event.id) ?? event.isUserInterested,
})

export const eventsReducer = (state = defaultState, action: EventsAction): EventsState => {
  switch (action.type) {
    case 'LIST_FETCHING':
    case 'ONE_FETCHING':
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
      // The star is noted even if the event isn't in the store yet, so an answer that arrives
      // later gets it.
      const next = { ...state, newStars: { ...state.newStars, [eventId]: isUserInterested } }
      return event ? putEvent(next, { ...event, isUserInterested }) : next
    }
    case 'PREFERENCES_SUCCESS':
      return { ...state, preferences: action.preferences }
    default:
      return state
  }
}

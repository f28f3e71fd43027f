import { getOwn } from '@/helpers/records/getOwn'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { EventItem } from '../types/EventItem'
import type { EventsAction } from '../types/EventsAction'
import type { EventsState } from '../types/EventsState'

export const defaultState: EventsState = { data: {}, list: {}, preferences: [] }

const putEvent = (state: EventsState, event: EventItem) => ({
  ...state,
  data: { ...state.data, [event.id]: event },
})

export const eventsReducer = (state = defaultState, action: EventsAction): EventsState => {
  switch (action.type) {
    case 'LIST_SUCCESS':
      return { ...state, ...putSiteItems(state, action.siteId, action.list) }
    case 'ONE_SUCCESS':
      return putEvent(state, action.event)
    case 'INTEREST_PERSISTED': {
      const event = getOwn(state.data, action.eventId)
      return event
        ? putEvent(state, { ...event, isUserInterested: action.isUserInterested })
        : state
    }
    case 'PREFERENCES_SUCCESS':
      return { ...state, preferences: action.preferences }
    default:
      return state
  }
}

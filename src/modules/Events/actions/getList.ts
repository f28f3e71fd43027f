/*
 * Defines the call that fetches the events of one site within a span of days, and passes the
 * result to the store. The caller needs to give only the site, as the dates and the cache flag
 * have defaults.
 */
import { getWindowEnd, getWindowStart } from '@/helpers/dates/dateWindow'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { EventsAnswer } from '../types/EventItem'

interface Options {
  siteId: string
  startDate?: string
  endDate?: string
  flushcache?: boolean
}

export const getList = createApiAction<Options, EventsAnswer>({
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
    // The site id is taken from the call's arguments, so the list travels with the site it was
    // asked for.
    200: ({ events }, dispatch, { siteId }) =>
      dispatch({ type: 'LIST_SUCCESS', siteId, list: events }),
    other: failWith('Error fetching events list'),
  },
  mock: mockResponse.getList,
})

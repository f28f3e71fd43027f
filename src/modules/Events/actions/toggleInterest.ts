/*
 * Defines the call that posts a change of interest. The store hears of it only after a 202, with
 * the event and the new value taken from the call's arguments, since the answer's body is not
 * used.
 */
import { getWindowEnd, getWindowStart } from '@/helpers/dates/dateWindow'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'

interface Interest {
  eventId: string
  isUserInterested: boolean
}

interface Options extends Interest {
  siteId: string
  EventPreferences?: Interest[]
  startDate?: string
  endDate?: string
}

/** Marks an event with a star, or takes it away. The star is there when the back end has it. */
export const toggleInterest = createApiAction<Options>({
  argConfig: {
    eventId: {},
    isUserInterested: {},
    EventPreferences: {
      toBody: true,
      // Neither argument is marked for the body itself; they get there in this list. Event e1 with
      // true gives `[{ eventId: 'e1', isUserInterested: true }]`. A list from the caller replaces
      // it, but the dispatch still names `eventId`.
      defaultValue: ({ eventId, isUserInterested }) => [{ eventId, isUserInterested }],
    },
    siteId: { toBody: true },
    startDate: { toBody: true, defaultValue: getWindowStart },
    endDate: { toBody: true, defaultValue: getWindowEnd },
  },
  preRequest: mainApi('POST', '/v2/event/updatepreference'),
  then: {
    202: (_, dispatch, { eventId, isUserInterested }) =>
      dispatch({ type: 'INTEREST_PERSISTED', eventId, isUserInterested }),
    other: failWith('Error posting event interest.'),
  },
  mock: mockResponse.toggleInterest,
})

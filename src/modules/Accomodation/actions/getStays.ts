/*
 * Reads the stays that depart on or after a given day and puts the bare list, without its
 * envelope, into the store as STAYS_SUCCESS.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { StaysAnswer } from '../types/StayItem'

export const getStays = createApiAction<{ departureDateOnAfter?: string }, StaysAnswer>({
  argConfig: {
    departureDateOnAfter: {
      toQueryString: true,
      // A function, so the day isn't fixed when the module loads: on 2021-04-10 it gives
      // 2020-12-31.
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

/*
 * Reads one stay by its id and hands a 200 answer to the store as STAY_DETAILS_SUCCESS, while
 * other answers go to failWith. The id fills the route and the language, by default that of
 * getLanguageCode, goes into the query; "after" is marked for neither.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { mockResponse } from '../mockResponse'
import { StayItem } from '../types/StayItem'

interface Args {
  stayId: string
  preferredLanguage?: string
  /** The address of what was just done, if that is why it is read. */
  after?: string
}

export const getStayDetails = createApiAction<Args, StayItem>({
  argConfig: {
    stayId: { toRoute: true },
    preferredLanguage: { toQueryString: true, defaultValue: getLanguageCode },
    after: {},
  },
  preRequest: mainApi('GET', '/v3/stays/:stayId'),
  answer: StayItem,
  then: {
    200: (stay, dispatch) => dispatch({ type: 'STAY_DETAILS_SUCCESS', stay }),
    other: failWith('Error fetching stay details'),
  },
  mock: mockResponse.getStayDetails,
})

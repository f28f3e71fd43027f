import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { mockResponse } from '../mockResponse'
import { StayItem } from '../types/StayItem'

interface Args {
  stayId: string
  preferredLanguage?: string
}

export const getStayDetails = createApiAction<Args, StayItem>({
  argConfig: {
    stayId: { toRoute: true },
    preferredLanguage: { toQueryString: true, defaultValue: getLanguageCode },
  },
  preRequest: mainApi('GET', '/v3/stays/:stayId'),
  answer: StayItem,
  then: {
    200: (stay, dispatch) => dispatch({ type: 'STAY_DETAILS_SUCCESS', stay }),
    other: failWith('Error fetching stay details'),
  },
  mock: mockResponse.getStayDetails,
})

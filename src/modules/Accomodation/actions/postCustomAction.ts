import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { getStayDetails } from './getStayDetails'

interface Args {
  /** A full address, of the API host. */
  url: string
  stayId: string
}

const { init } = mainApi('POST', '')

/** Has something done that a stay offers, and then reads what that has changed. */
export const postCustomAction = createApiAction<Args>({
  argConfig: { url: {}, stayId: {} },
  preRequest: { init, urlConstructor: ({ url }) => `${url}` },
  then: {
    200: (_, dispatch, { stayId }) => dispatch(getStayDetails({ stayId })),
    other: failWith('Error posting the action of a stay'),
  },
  mock: mockResponse.postCustomAction,
})

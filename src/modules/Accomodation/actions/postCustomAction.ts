import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'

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

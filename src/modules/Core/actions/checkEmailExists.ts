import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'

const succeed = () => {}

/** Status 200 means that there is an account with this address, 404 that there is none. */
export const checkEmailExists = createApiAction<{ email: string }>({
  argConfig: { email: { toQueryString: true } },
  preRequest: mainApi('GET', '/v3/registrations/email-exists'),
  then: {
    200: succeed,
    404: succeed,
    other: failWith('Error checking email exists'),
  },
  expectedStatus: 404,
  mock: mockResponse['email-exists'],
  withAccessToken: false,
})

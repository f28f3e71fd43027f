/*
 * Asks the back end for a new account with the four fields of NewUser in the body. It works
 * without an access token, since whoever registers has none yet.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import type { NewUser } from '../types/NewUser'

export const register = createApiAction<NewUser>({
  argConfig: {
    email: { toBody: true },
    firstName: { toBody: true },
    lastName: { toBody: true },
    password: { toBody: true },
  },
  preRequest: mainApi('POST', '/v4/registrations/users'),
  then: {
    // Nothing goes to the store and no tokens are taken, so registering signs nobody in.
    202: () => {},
    other: failWith('Error registering user'),
  },
  mock: mockResponse.register,
  withAccessToken: false,
})

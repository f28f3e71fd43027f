import { apiSettings } from '@/helpers/fetch/apiSettings'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import type { CoreAction } from '../types/CoreAction'
import type { NewUser } from '../types/NewUser'

export const register = createApiAction<NewUser, unknown>({
  argConfig: {
    email: { toBody: true },
    firstName: { toBody: true },
    lastName: { toBody: true },
    password: { toBody: true },
  },
  preRequest: mainApi('POST', '/v4/registrations/users'),
  lockAction: { type: 'REGISTRATION_POSTING' },
  releaseAction: { type: 'REGISTRATION_POSTED' },
  then: {
    202: (_, dispatch) => dispatch<CoreAction>({ type: 'REGISTRATION_POSTED' }),
    other: dispatch => {
      console.log('Error registering user')
      dispatch<CoreAction>({ type: 'REGISTRATION_POSTED' })
    },
  },
  mock: apiSettings.useMockData && mockResponse.register,
  withAccessToken: false,
})

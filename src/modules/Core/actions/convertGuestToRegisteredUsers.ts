import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import type { CoreAction } from '../types/CoreAction'
import type { NewUser } from '../types/NewUser'

interface ConvertedGuest extends NewUser {
  siteId?: string
  contractId?: string
}

interface Refusal {
  /** Words for the user. */
  Message?: string
}

export const convertGuestToRegisteredUsers = createApiAction<ConvertedGuest, Refusal | undefined>({
  argConfig: {
    email: { toBody: true },
    firstName: { toBody: true },
    lastName: { toBody: true },
    password: { toBody: true },
    siteId: { toBody: true },
    contractId: { toBody: true },
  },
  preRequest: mainApi('POST', '/v2/user/guesttoregisteruser'),
  lockAction: { type: 'CONVERT_GUEST_TO_REGISTERED_USER_POSTING' },
  releaseAction: { type: 'CONVERT_GUEST_TO_REGISTERED_USER_POSTED' },
  then: {
    202: (_, dispatch) => dispatch<CoreAction>({ type: 'CONVERT_GUEST_TO_REGISTERED_USER_POSTED' }),
    400: (refusal, dispatch) =>
      dispatch<CoreAction>({
        type: 'CONVERT_GUEST_TO_REGISTERED_USER_ERROR',
        errorMessage: refusal?.Message,
      }),
    other: failWith('Error converting guest to registered user'),
  },
  mock: mockResponse.convertGuestToRegisteredUsers,
  withAccessToken: false,
})

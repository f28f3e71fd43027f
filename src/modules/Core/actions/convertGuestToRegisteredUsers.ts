/*
 * Turns a guest into a registered user. On a 400 the back end's own words, if there are any, go
 * into an error action; other failures go through `failWith`.
 */
import { fallback, object, parse, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import type { NewUser } from '../types/NewUser'

interface ConvertedGuest extends NewUser {
  siteId?: string
  contractId?: string
}

/** `Message` holds words for the user. */
const Refusal = fallback(object({ Message: maybe(string()) }), {})

export const getRegistration = (email?: string | null) => `registration ${email?.toLowerCase()}`

export const convertGuestToRegisteredUsers = createApiAction<ConvertedGuest>({
  argConfig: {
    email: { toBody: true },
    firstName: { toBody: true },
    lastName: { toBody: true },
    password: { toBody: true },
    siteId: { toBody: true },
    contractId: { toBody: true },
  },
  preRequest: mainApi('POST', '/v2/user/guesttoregisteruser'),
  then: {
    202: () => {},
    // A body of another shape falls back to `{}`, so the action still goes out, with an undefined
    // `errorMessage`, where a bare `parse` would throw.
    400: (refusal, dispatch) =>
      dispatch({
        type: 'CONVERT_GUEST_TO_REGISTERED_USER_ERROR',
        errorMessage: parse(Refusal, refusal).Message,
      }),
    other: failWith('Error converting guest to registered user'),
  },
  deed: ({ email }) => getRegistration(email),
  mock: mockResponse.convertGuestToRegisteredUsers,
})

/*
 * Completes the way back for somebody who has forgotten their password. The security code stands
 * in for an access token, which they cannot have.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { settings } from '@/helpers/settings/settings'
import { mockResponse } from '../mockResponse'
import { accountApi } from './accountApi'

interface NewPassword {
  id: string
  /** Of the link that was sent. */
  securityCode: string
  password: string
  /**
   * Falls back to the name of the app when left out.
   */
  code?: string
}

/** Sets a new password in place of a forgotten one. */
export const resetEmail = createApiAction<NewPassword>({
  argConfig: {
    id: { toBody: true },
    securityCode: { toBody: true },
    password: { toBody: true },
    code: { toBody: true, defaultValue: () => settings.APP_NAME },
  },
  preRequest: accountApi('PUT', '/v1/account/password/reset'),
  then: {
    202: () => {},
    other: failWith('Error setting a new password'),
  },
  // Built from the id alone: two attempts for the id 7 are both "reset 7", whatever password or
  // code they bring.
  deed: ({ id }) => `reset ${id}`,
  mock: mockResponse.resetEmail,
  withAccessToken: false,
})

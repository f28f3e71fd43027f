import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { settings } from '@/helpers/settings/settings'
import { mockResponse } from '../mockResponse'
import { accountApi } from './accountApi'

interface Recipient {
  email: string
  /** The brand whose mail it will be. */
  code?: string
}

/** Has a link sent to somebody who has forgotten their password. */
export const sendForbiddenEmail = createApiAction<Recipient>({
  argConfig: {
    email: { toBody: true },
    code: { toBody: true, defaultValue: () => settings.APP_NAME },
  },
  preRequest: accountApi('POST', '/v1/account/password/send-reset-email'),
  then: {
    202: (_, dispatch, { email }) => dispatch({ type: 'SEND_FORGOTTEN_EMAIL_SUCCESS', email }),
    other: failWith('Error sending the link for a forgotten password'),
  },
  mock: mockResponse.sendForbiddenEmail,
  withAccessToken: false,
})

/*
 * Sends a request for help to the support, with the sender's name and address in the body. No
 * access token is needed, so it also works before a sign-in.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApiWithoutKey } from '@/helpers/fetch/mainApiWithoutKey'
import { mockResponse } from '../mockResponse'

interface SupportEmail {
  fullName: string
  email: string
  /**
   * This and the employer may be missing; neither has a default.
   */
  village?: string
  employer?: string
}

export const sendSupportEmail = createApiAction<SupportEmail>({
  argConfig: {
    fullName: { toBody: true },
    email: { toBody: true },
    village: { toBody: true },
    employer: { toBody: true },
  },
  preRequest: mainApiWithoutKey('POST', '/v1/support/email'),
  then: {
    202: () => {},
    other: failWith('Error sending a mail to the support'),
  },
  mock: mockResponse.sendSupportEmail,
  withAccessToken: false,
})

import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'

interface Visitor {
  username: string
  regionCode: string
  /** Where the identity provider sends them back to. */
  callbackUrl: string
  isMobile?: boolean
}

export const setUserRegionCode = createApiAction<Visitor>({
  argConfig: {
    username: { toBody: true },
    regionCode: { toBody: true },
    callbackUrl: { toBody: true },
    isMobile: { toBody: true },
  },
  preRequest: mainApi('POST', '/v2/identity/userregioncode'),
  then: {
    200: () => {},
    other: failWith('Error set user region code'),
  },
  // Nobody reads the answer: any other with this status does as well.
  mock: mockResponse.getAcknowledgements,
  withAccessToken: false,
})

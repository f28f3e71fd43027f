import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { returnUserContext } from '@/modules/Core/api/returnUserContext'
import { UserContext } from '@/modules/Core/types/UserContext'
import { mockResponse } from '../mockResponse'
import type { CodedPlace } from '../types/QrInfo'

/** Asks whether the code of a place is good: then its site has become the user's. */
export const validateQrCode = createApiAction<CodedPlace, UserContext>({
  argConfig: { locationId: { toQueryString: true }, siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/servicerequest/validateqrcode'),
  answer: UserContext,
  then: {
    200: (userContext, dispatch) => {
      // Services and colours may follow: whoever scans wants to go on.
      if (userContext.site) dispatch(returnUserContext(userContext))
    },
    other: failWith('Error during QR code info check'),
  },
  mock: mockResponse.checkQrInfo,
})

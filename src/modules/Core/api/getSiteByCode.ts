/*
 * Finds the contract and site that belong to a registration code. It goes out without an access
 * token, so it does not depend on a user being signed in.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { SiteCodeMatch } from '../types/SiteCodeMatch'

export const getSiteByCode = createApiAction<{ code: string }, SiteCodeMatch>({
  argConfig: { code: { toQueryString: true } },
  preRequest: mainApi('GET', '/v4/registrations/codes'),
  answer: SiteCodeMatch,
  then: {
    // Nothing is put into the store: the caller has to take the match from the result.
    200: () => {},
    other: failWith('Error fetching contract and site'),
  },
  mock: mockResponse.getSiteByCode,
  withAccessToken: false,
})

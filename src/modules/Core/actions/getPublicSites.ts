/*
 * Fetches the list of public sites and hands it to the store. It sends no access token, so it can
 * be called before there is a sign-in.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { SitesAnswer } from '../types/Site'

/** The sites that somebody without a contract may choose from. */
export const getPublicSites = createApiAction<object, SitesAnswer>({
  argConfig: {},
  preRequest: mainApi('GET', '/v3/public/available-sites'),
  answer: SitesAnswer,
  then: {
    200: ({ sites }, dispatch) => dispatch({ type: 'FETCHING_AVAILABLE_SITES_FINISHED', sites }),
    other: failWith('Error fetching sites'),
  },
  mock: mockResponse.getPublicSites,
  withAccessToken: false,
})

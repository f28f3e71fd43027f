/*
 * Sends the choice of a site and, once it is accepted, enters the site and renews the tokens. The
 * order counts: a token renewed before the site is entered could still lack the contract.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { StatusHandler } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { enterSite } from '../api/enterSite'
import { refreshAccessToken } from './refreshAccessToken'

export const enterFirstSite =
  (siteId: string): AsyncAction<void> =>
  async dispatch => {
    const isEntered = await dispatch(enterSite(siteId))
    // Read after the site is entered, as the stored token may have changed during that wait.
    // Without one, or if entering failed, the tokens stay as they are.
    const refresh_token = getRefreshToken()
    // The token names the user's contract, which comes with the site.
    if (isEntered && refresh_token) await dispatch(refreshAccessToken({ refresh_token }))
  }

/**
 * Returns the promise of the whole chain instead of dropping it. Both accepted statuses, 202 and
 * 204, lead here.
 */
const changeSite: StatusHandler<unknown, { siteId: string }> = (_, dispatch, { siteId }) =>
  dispatch(enterFirstSite(siteId))

/** Gives a user without contract their first site, and with it the contract. */
export const updateSiteAndContract = createApiAction<{ siteId: string }>({
  argConfig: { siteId: { toBody: true } },
  preRequest: mainApi('POST', '/v4/users/activesite'),
  then: {
    202: changeSite,
    204: changeSite,
    other: failWith('Error updating site and contract'),
  },
  // Names the deed by its site, such as "join campus", so choices of different sites are different
  // deeds.
  deed: ({ siteId }) => `join ${siteId}`,
})

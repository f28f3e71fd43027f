/*
 * Tells the back end which site is the user's, then takes the app there. Both success statuses run
 * switchSite, whose steps have to stay in order: note the old site, reset the table, enter the new
 * site, remember the old one.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { StatusHandler } from '@/helpers/fetch/types'
import { enterSite } from '@/modules/Core/api/enterSite'
import { getActiveSite } from '@/modules/Core/api/getActiveSite'
import { setTable } from '@/modules/Order/api/setTable'
import { mockResponse } from '../mockResponse'

const switchSite: StatusHandler<unknown, { siteId: string }> = async (_, dispatch, { siteId }) => {
  // Read before enterSite, as afterwards the active site would be the new one.
  const site = getActiveSite()
  dispatch(setTable())
  // Throwing here keeps the old site out of the last visited ones when the switch didn't go
  // through.
  if (!(await dispatch(enterSite(siteId)))) throw new Error('Could not read the new site')
  if (site) dispatch({ type: 'ADD_LAST_VISITED_SITE', site })
}

/** Makes a site the user's. Resolves when the app shows it; not ok when it could not. */
export const selectSite = createApiAction<{ siteId: string }>({
  argConfig: { siteId: { toBody: true } },
  preRequest: mainApi('POST', '/v4/users/activesite'),
  then: {
    202: switchSite,
    204: switchSite,
    other: failWith('Error switching site'),
  },
  mock: mockResponse.selectSite,
})

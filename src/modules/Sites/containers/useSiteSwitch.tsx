import { useDispatch } from 'react-redux'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { useRunning } from '@/helpers/fetch/useRunning'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch } from '@/helpers/store/types'
import { getUserContext } from '@/modules/Core/api/getUserContext'
import { selectSite } from '../api/selectSite'
import type { SiteChoiceState } from '../types/SiteChoiceState'

/** Makes a site the user's, and goes on to the page that wants one. */
export const useSiteSwitch = (goOn: (path: string) => void) => {
  const dispatch = useDispatch<AppDispatch>()
  const isSwitching = useRunning(selectSite).length > 0

  const isAt = async (siteId: string) => {
    const { ok, responseData } = await dispatch(getUserContext())
    return ok && responseData?.site?.id === siteId
  }

  const switchSite = async ({ id }: { id: string }) => {
    const { pathname } = appHistory.location
    const { ok, mayHaveArrived } = await dispatch(selectSite({ siteId: id }))
    // Where only the answer was lost, the app would go on at the site that the user has left.
    const isThere = ok || (mayHaveArrived && (await isAt(id)))
    // This page is gone while the new site comes: the message must do without it.
    if (!isThere) return tellFailure()
    const { pathname: current, state } = appHistory.location
    if (current !== pathname) return
    const { onSwitchSitePath = '/' }: SiteChoiceState = state ?? {}
    goOn(onSwitchSitePath)
  }
  return { isSwitching, switchSite }
}

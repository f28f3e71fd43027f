import { useDispatch } from 'react-redux'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { useRunning } from '@/helpers/fetch/useRunning'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch } from '@/helpers/store/types'
import { goToSite } from '../api/goToSite'
import { selectSite } from '../api/selectSite'
import type { SiteChoiceState } from '../types/SiteChoiceState'

/** Makes a site the user's, and goes on to the page that wants one. */
export const useSiteSwitch = (goOn: (path: string) => void) => {
  const dispatch = useDispatch<AppDispatch>()
  const isSwitching = useRunning(selectSite).length > 0

  const switchSite = async ({ id }: { id: string }) => {
    const { pathname } = appHistory.location
    const { ok, mayHaveArrived } = await dispatch(goToSite(id))
    // This page is gone while the new site comes: the message must do without it.
    if (!ok) return tellFailure({ mayHaveArrived, isRepeatable: true })
    const { pathname: current, state } = appHistory.location
    if (current !== pathname) return
    const { onSwitchSitePath = '/' }: SiteChoiceState = state ?? {}
    goOn(onSwitchSitePath)
  }
  return { isSwitching, switchSite }
}

import { useDispatch, useSelector } from 'react-redux'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { selectSite } from '../api/selectSite'
import type { SiteChoiceState } from '../types/SiteChoiceState'

const Failure = withModuleLang()(({ label }: LangProps) => label('Something went wrong'))

/** Makes a site the user's, and goes on to the page that wants one. */
export const useSiteSwitch = (goOn: (path: string) => void) => {
  const dispatch = useDispatch<AppDispatch>()
  const isSwitching = useSelector(({ Sites }: RootState) => Boolean(Sites?.locks.siteUpdateLock))

  const switchSite = async ({ id }: { id: string }) => {
    const { pathname } = appHistory.location
    const { ok } = await dispatch(selectSite({ siteId: id }))
    // This page is gone while the new site comes: the message must do without it.
    if (!ok) return showToast('error', <Failure />, ErrorFilledIcon)
    const { pathname: current, state } = appHistory.location
    if (current !== pathname) return
    const { onSwitchSitePath = '/' }: SiteChoiceState = state ?? {}
    goOn(onSwitchSitePath)
  }
  return { isSwitching, switchSite }
}

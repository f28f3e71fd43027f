import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../config'
import type { SiteChoiceState } from '../types/SiteChoiceState'

/** Has the user choose a site, and then go on to a page. */
export const switchSiteWithRedirect = (onSwitchSitePath: string) => {
  const state: SiteChoiceState = { onSwitchSitePath }
  appHistory.push(pagePaths.Module, state)
}

/*
 * Joins the list of sites to the store and to the switch. A site picked from the list and one
 * found by its code both end in the same switchSite. While that runs, a loading page replaces the
 * list; if it fails, the list returns.
 */
import { useSelector } from 'react-redux'
import type { ListSettingsProps } from '@/components/templates/ListPage/useListSettings'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { RootState } from '@/helpers/store/types'
import { SitesList } from '../components/SitesList/SitesList'
import { useSiteCode } from '../context/useSiteCode'
import { useSiteSwitch } from './useSiteSwitch'
import { useSites } from './useSites'

export const SitesListContainer = (listSettings: ListSettingsProps) => {
  const { isSwitching, switchSite } = useSiteSwitch(appHistory.push)
  const sites = useSites({ isFetchedAnew: !isSwitching })
  const visited = useSelector(({ Sites }: RootState) => Sites?.visited)
  // Keeps its state here, since SitesList is unmounted during a switch.
  const siteCode = useSiteCode(switchSite)

  if (isSwitching) return <LoadingPage />
  return (
    <SitesList
      {...listSettings}
      sites={sites}
      visited={visited}
      siteCode={siteCode}
      onSiteSelection={switchSite}
    />
  )
}

/*
 * Routes between the list of sites and the page of one, with the module's reducer around both.
 * Each page takes its sites from useSites and hands a choice to useSiteSwitch. They differ in how
 * they go on: the list pushes the next page, the details replace themselves.
 */
import { useSelector } from 'react-redux'
import { Route, useParams } from 'wouter'
import {
  type ListSettingsProps,
  useListSettings,
} from '@/components/templates/ListPage/useListSettings'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import { appHistory } from '@/helpers/navigation/appHistory'
import { decodePart } from '@/helpers/navigation/decodePart'
import { ModuleRoutes } from '@/helpers/navigation/ModuleRoutes'
import { withReducer } from '@/helpers/persistence/withReducer'
import type { RootState } from '@/helpers/store/types'
import { SitesList } from '../components/SitesList/SitesList'
import { modulePath, pagePaths } from '../config'
import { SiteDetails } from '../context/SiteDetails'
import { useSiteCode } from '../context/useSiteCode'
import { keptFields, sitesReducer } from '../slice'
import { useSiteSwitch } from './useSiteSwitch'
import { useSites } from './useSites'

const SiteDetailsContainer = () => {
  const { id = '' } = useParams()
  const { isSwitching, switchSite } = useSiteSwitch(appHistory.replace)
  return (
    <SiteDetails
      id={decodePart(id)}
      sites={useSites()}
      listPath={pagePaths.Module}
      isSwitching={isSwitching}
      onSiteSelection={switchSite}
    />
  )
}

const SitesListContainer = (listSettings: ListSettingsProps) => {
  const { isSwitching, switchSite } = useSiteSwitch(appHistory.push)
  // Fetches even where the store has sites, since they may have changed, but a running switch is
  // no reason to do so.
  const sites = useSites({ isFetchedAnew: !isSwitching })
  const visited = useSelector(({ Sites }: RootState) => Sites?.visited)
  // Must stay above the early return: hooks need a fixed order, and the memory of a found code has
  // to outlive the loading page.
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

const SitesRouter = () => {
  // Held above the routes, so that a search is still there when the user returns from a site.
  const listSettings = useListSettings()
  return (
    <ModuleRoutes modulePath={modulePath}>
      <Route path={pagePaths.Module}>
        <SitesListContainer {...listSettings} />
      </Route>
      <Route path={pagePaths.SiteDetails} component={SiteDetailsContainer} />
    </ModuleRoutes>
  )
}

export default withReducer('Sites', sitesReducer, keptFields)(SitesRouter)

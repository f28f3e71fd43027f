/*
 * Feeds the page of one site: the id comes from the path, the sites from useSites. After a
 * successful choice the next page replaces this one, so that going back does not lead here again.
 */
import { useParams } from 'wouter'
import { appHistory } from '@/helpers/navigation/appHistory'
import { decodePart } from '@/helpers/navigation/decodePart'
import { pagePaths } from '../config'
import { SiteDetails } from '../context/SiteDetails'
import { useSiteSwitch } from './useSiteSwitch'
import { useSites } from './useSites'

export const SiteDetailsContainer = () => {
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

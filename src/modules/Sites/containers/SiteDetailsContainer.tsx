import { useParams } from 'wouter'
import { appHistory } from '@/helpers/navigation/appHistory'
import { decodePart } from '@/helpers/navigation/decodePart'
import { SiteDetails } from '../components/SiteDetails/SiteDetails'
import { useSiteSwitch } from './useSiteSwitch'
import { useSites } from './useSites'

export const SiteDetailsContainer = () => {
  const { id = '' } = useParams()
  const { isSwitching, switchSite } = useSiteSwitch(appHistory.replace)
  return (
    <SiteDetails
      id={decodePart(id)}
      sites={useSites()}
      isSwitching={isSwitching}
      onSiteSelection={switchSite}
    />
  )
}

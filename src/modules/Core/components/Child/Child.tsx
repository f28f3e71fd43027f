import { Redirect, useParams } from 'wouter'
import { LoadingPage } from '@/components/templates/LoadingPage/LoadingPage'
import type { LangProps } from '@/helpers/languages/types'
import { OnDemandView } from '@/helpers/modules/OnDemandView'
import { coreRoutes } from '@/helpers/modules/serviceLists'
import { appHistory } from '@/helpers/navigation/appHistory'
import { withLang } from '../../context/withLang'
import type { SiteService } from '../../types/SiteService'
import { homePage } from '../App/pages'
import { findServicePages } from './findServicePages'
import { ServiceNotFound } from './ServiceNotFound'

interface ChildProps {
  services: SiteService[]
  /** The services of the site are on their way. */
  isLoading: boolean
}

/** Shows the pages of the service that the path's first segment names. */
const View = ({ services, isLoading, label }: ChildProps & LangProps<'Core', 'Child'>) => {
  const { serviceRoot = '' } = useParams()
  if (isLoading && !coreRoutes.includes(serviceRoot)) return <LoadingPage />
  if (serviceRoot === 'home') return <OnDemandView file={homePage} props={{}} />

  const pages = findServicePages(serviceRoot, services)
  if (pages === 'unknown') {
    return <Redirect to="/home" replace state={{ from: appHistory.location }} />
  }
  if (!pages) return <ServiceNotFound message={label('Ref: Route Not Found')} />
  return <OnDemandView file={pages} props={{}} />
}

export const Child = withLang(['Child'])(View)

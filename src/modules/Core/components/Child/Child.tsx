/*
 * Turns the path and the site's services into a page. The home page needs no services and comes
 * first; otherwise Loadable deals with waiting and failure, and findServicePages then decides
 * between a module's pages, a redirect home and the notice that the site lacks the service.
 */
import { Redirect, useParams } from 'wouter'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { OnDemandView } from '@/helpers/modules/OnDemandView'
import { coreRoutes } from '@/helpers/modules/serviceLists'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { ServiceNotFound } from '../../context/ServiceNotFound'
import type { SiteService } from '../../types/SiteService'
import { homePage } from '../App/pages'
import { findServicePages } from './findServicePages'

interface ChildProps {
  services: Fetched<SiteService[]>
}

/** Shows the pages of the service that the path's first segment names. */
export const Child = ({ services }: ChildProps) => {
  // For "/order/history" the root is "order" and the rest "history"; for "/faq" the rest is empty.
  const { serviceRoot = '', '*': rest = '' } = useParams()
  if (serviceRoot === 'home') return <OnDemandView file={homePage} props={{}} />

  // The core routes needn't wait for the site's services: an empty list stands in, so they open
  // even if loading failed. Elsewhere undefined keeps Loadable waiting.
  const known = services.data ?? (coreRoutes.includes(serviceRoot) ? [] : undefined)
  return (
    <Loadable {...services} data={known}>
      {list => {
        const pages = findServicePages(`/${serviceRoot}/${rest}`, list)
        // Has to come before the check for missing pages, since "unknown" is a truthy string and
        // would otherwise be taken for a file to load.
        if (pages === 'unknown') {
          return <Redirect to={homePath} replace state={{ from: appHistory.location }} />
        }
        if (!pages) return <ServiceNotFound />
        return <OnDemandView file={pages} props={{}} />
      }}
    </Loadable>
  )
}

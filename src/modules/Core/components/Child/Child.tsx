import { Redirect, useParams } from 'wouter'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { OnDemandView } from '@/helpers/modules/OnDemandView'
import { coreRoutes } from '@/helpers/modules/serviceLists'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { withLang } from '../../context/withLang'
import type { SiteService } from '../../types/SiteService'
import { homePage } from '../App/pages'
import { findServicePages } from './findServicePages'
import { ServiceNotFound } from './ServiceNotFound'

interface ChildProps {
  services: Fetched<SiteService[]>
}

/** Shows the pages of the service that the path's first segment names. */
const View = ({ services, label }: ChildProps & LangProps<'Core', 'Child'>) => {
  const { serviceRoot = '', '*': rest = '' } = useParams()
  if (serviceRoot === 'home') return <OnDemandView file={homePage} props={{}} />

  const known = services.data ?? (coreRoutes.includes(serviceRoot) ? [] : undefined)
  return (
    <Loadable {...services} data={known}>
      {list => {
        const pages = findServicePages(`/${serviceRoot}/${rest}`, list)
        if (pages === 'unknown') {
          return <Redirect to={homePath} replace state={{ from: appHistory.location }} />
        }
        if (!pages) return <ServiceNotFound message={label('Ref: Route Not Found')} />
        return <OnDemandView file={pages} props={{}} />
      }}
    </Loadable>
  )
}

export const Child = withLang(['Child'])(View)

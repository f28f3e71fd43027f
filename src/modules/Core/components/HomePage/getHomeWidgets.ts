import type { ComponentType } from 'react'
import { getServingModule } from '@/helpers/modules/getServingModule'
import { moduleTables } from '@/helpers/modules/moduleTables'
import type { OnDemand } from '@/helpers/modules/onDemand'
import { coreServices } from '@/helpers/modules/serviceLists'
import type { SiteService } from '../../types/SiteService'

interface HomeWidget {
  moduleId: string
  file: OnDemand<ComponentType>
}

/** What each module of the site shows on the home page, once for all of its services. */
export const getHomeWidgets = (services: SiteService[]): HomeWidget[] => {
  const ids = services
    .filter(({ name }) => !coreServices.includes(name))
    .map(service => getServingModule(service, 'code'))
  return [...new Set(ids)].flatMap(moduleId => {
    const file = moduleTables.homeWidgetMap.get(`./${moduleId}/components/Widget/index`)
    return moduleId && file ? [{ moduleId, file }] : []
  })
}

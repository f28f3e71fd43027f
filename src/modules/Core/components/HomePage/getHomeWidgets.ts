import type { ComponentType } from 'react'
import { getRootComponent } from '@/helpers/modules/getRootComponent'
import { getServingModule } from '@/helpers/modules/getServingModule'
import { moduleTables } from '@/helpers/modules/moduleTables'
import type { OnDemand } from '@/helpers/modules/onDemand'
import { coreServices } from '@/helpers/modules/serviceLists'
import type { SiteService } from '../../types/SiteService'

interface HomeWidget {
  moduleId: string
  file: OnDemand<ComponentType>
}

const findFile = (id: string) =>
  moduleTables.homeWidgetMap.get(`./${id}/components/Widget/index`) ?? getRootComponent(id)

/**
 * What each module of the site shows on the home page, once for all of its services. Without a
 * widget it is the root component, which decides by the path; its slice is there from then on.
 */
export const getHomeWidgets = (services: SiteService[]): HomeWidget[] => {
  const ids = services
    .filter(({ name }) => !coreServices.includes(name))
    .map(service => getServingModule(service, 'code'))
  return [...new Set(ids)].flatMap(moduleId => {
    const file = moduleId && findFile(moduleId)
    return file ? [{ moduleId, file }] : []
  })
}

import { getServingModule } from '@/helpers/modules/getServingModule'
import { moduleTables } from '@/helpers/modules/moduleTables'
import { fillPath } from '@/helpers/navigation/fillPath'
import type { LinkedEntity } from '../types/InAppNotification'
import type { SiteService } from '../types/SiteService'

/** The page of a module that shows one item, by the service that the module serves. */
const detailsPages: Record<LinkedEntity, string> = {
  Content: 'ContentDetails',
  Event: 'EventDetails',
  Survey: 'Survey',
}

/** Where an item is shown; nowhere when the user's site doesn't offer such items. */
export const getLinkedPath = (
  entity: LinkedEntity | undefined,
  id: string | undefined,
  services: SiteService[],
) => {
  const service = services.find(({ name }) => name === entity)
  const moduleId = service && getServingModule(service, 'name')
  const config = moduleTables.moduleConfigMap.get(`./${moduleId}/config`)
  const path = entity && config?.pagePaths[detailsPages[entity]]
  return path && id ? fillPath(path, { id }) : undefined
}

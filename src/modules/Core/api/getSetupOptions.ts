import { moduleManager } from '@/helpers/modules/moduleManager'
import { store } from '@/helpers/store/store'
import type { SetupOption } from '../types/SiteService'

/** The options of a service at the active site; the service is named itself or by its module. */
export const getSetupOptions = (
  id: string,
  kind: 'moduleId' | 'serviceType' = 'moduleId',
): SetupOption[] => {
  const serviceType = kind === 'moduleId' ? moduleManager.getModuleById(id)?.serviceType : id
  const { list } = store.getState().Core.services
  return list.find(({ name }) => name === serviceType)?.setupOptions ?? []
}

import { getRootComponent } from '@/helpers/modules/getRootComponent'
import { getServingModule } from '@/helpers/modules/getServingModule'
import { coreServices } from '@/helpers/modules/serviceLists'
import { isServiceType, serviceTypes } from '@/helpers/modules/serviceTypes'
import type { SiteService } from '../../types/SiteService'

/**
 * A service may lie below the path of another one, whose module shows it as well. Without that one
 * it needs a module of its own.
 */
const findIndependentModule = (path: string, services: SiteService[]) => {
  for (const service of services) {
    if (!isServiceType(service.name)) continue
    const { path: ownPath, defaultModule } = serviceTypes[service.name]
    const moduleId = getServingModule(service, 'code')
    if (`${path}/`.startsWith(`${ownPath}/`) && moduleId !== defaultModule) return moduleId
  }
}

/** The pages of a service; none when the site doesn't offer it, "unknown" when no service does. */
export const findServicePages = (path: string, services: SiteService[]) => {
  const [, root] = path.split('/')
  const found = Object.entries(serviceTypes).find(([, type]) => type.path === `/${root}`)
  if (!found) return 'unknown'
  const [name, { entryPath }] = found
  const service = services.find(service => service.name === name)
  const isForAll = coreServices.includes(name) || (entryPath && path.startsWith(entryPath))
  const moduleId =
    service || isForAll
      ? getServingModule(service ?? { name }, 'code')
      : findIndependentModule(path, services)
  return moduleId && getRootComponent(moduleId)
}

import { getRootComponent } from '@/helpers/modules/getRootComponent'
import { getServingModule } from '@/helpers/modules/getServingModule'
import { coreServices } from '@/helpers/modules/serviceLists'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import type { SiteService } from '../../types/SiteService'

/** The pages of a service; none when the site doesn't offer it, "unknown" when no service does. */
export const findServicePages = (serviceRoot: string, services: SiteService[]) => {
  const found = Object.entries(serviceTypes).find(([, { path }]) => path === `/${serviceRoot}`)
  if (!found) return 'unknown'
  const [name] = found
  const service = services.find(service => service.name === name)
  if (!service && !coreServices.includes(name)) return
  const moduleId = getServingModule(service ?? { name }, 'code')
  return moduleId && getRootComponent(moduleId)
}

import { serviceTypes } from '@/helpers/modules/serviceTypes'
import { homePath } from '@/helpers/navigation/homePath'
import { servicesMenuPath } from '@/helpers/navigation/servicesMenuPath'

/** The name under which the page views of a path are reported. */
export const getServiceName = (path: string) => {
  if (path.startsWith(homePath)) return 'Home'
  if (path.startsWith(servicesMenuPath)) return 'Services'
  const service = Object.values(serviceTypes).find(type => path.startsWith(type.path))
  return service?.defaultModule ?? null
}

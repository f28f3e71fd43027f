import { serviceTypes } from '@/helpers/modules/serviceTypes'

/** The name under which the page views of a path are reported. */
export const getServiceName = (path: string) => {
  if (path.startsWith('/home')) return 'Home'
  if (path.startsWith('/services')) return 'Services'
  const service = Object.values(serviceTypes).find(type => path.startsWith(type.path))
  return service?.defaultModule ?? null
}

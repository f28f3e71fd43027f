import { SERVICE } from '@/helpers/modules/service'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import type { NavService } from './NavService'

/** Whether the page at `path`, as the address bar has it, belongs to the service. */
export const isActiveService = ({ name, navigation }: NavService, path: string) => {
  const { path: ownPath, excludeSubPaths = [] } = serviceTypes[name]
  if (path === ownPath) return true
  if (!path.startsWith(`${ownPath}/`) || excludeSubPaths.some(part => path.includes(part))) {
    return false
  }
  return name !== SERVICE.CONTENT_PAGE || path.endsWith(`/${encodeURIComponent(navigation.name)}`)
}

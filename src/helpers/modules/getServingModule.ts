import { isModuleId, modulesConfig } from './modulesConfig'
import type { SiteService } from './SiteService'
import { isServiceType, serviceTypes } from './serviceTypes'

/**
 * The module that serves a service: the one that the site's option "module" names, if it can,
 * else the usual one. The option is found by its `name` or by its `code`.
 */
export const getServingModule = (
  { name, setupOptions }: Pick<SiteService, 'name' | 'setupOptions'>,
  key: 'name' | 'code',
) => {
  const chosen = setupOptions?.find(option => option[key] === 'module')?.value
  if (isModuleId(chosen) && modulesConfig[chosen].serviceType === name) return chosen
  return isServiceType(name) ? serviceTypes[name].defaultModule : undefined
}

import { getServingModule } from './getServingModule'
import { isModuleId, type ModuleId, modulesConfig } from './modulesConfig'
import { moduleTables } from './moduleTables'
import type { SiteService } from './SiteService'
import { isServiceType, serviceTypes } from './serviceTypes'
import type { ApiCall, ModuleApi, ServiceApis } from './types'

interface RegisteredModule {
  id: string
  serviceType: string
  api: ModuleApi
}

const registered = new Map<string, RegisteredModule>()
/** Service type to the id of the module that serves it now. */
const active = new Map<string, string>()

const getModuleById = (id: string) => registered.get(id)

const getActiveModuleByServiceType = (serviceType: string) =>
  getModuleById(active.get(serviceType) ?? '')

const activate = ({ id, serviceType }: RegisteredModule) => {
  active.set(serviceType, id)
}

const inactivate = ({ id, serviceType }: RegisteredModule) => {
  if (active.get(serviceType) === id) active.delete(serviceType)
}

const registerModule = (id: ModuleId) => {
  const config = moduleTables.moduleConfigMap.get(`./${id}/config`)
  const api = moduleTables.moduleApiMap.get(`./${id}/api`)
  if (!config) {
    return console.debug(`No config file for module: ${id}. It belongs at the module's root.`)
  }
  if (!api) {
    console.debug(`No api file for module: ${id}. At the module's root, it may export functions.`)
  }
  if (config.initialize?.() === false) return
  const entry = { id, ...modulesConfig[id], api: api ?? {} }
  registered.set(id, entry)
  activate(entry)
}

const getDefaultModule = (serviceType: string) =>
  isServiceType(serviceType) ? getModuleById(serviceTypes[serviceType].defaultModule) : undefined

/**
 * A function that the module of a service offers to others. Where there is no such module, or
 * where it lacks the function, it is one that does nothing: callers need not ask first.
 */
const getApi = <Service extends keyof ServiceApis, Name extends keyof ServiceApis[Service]>(
  serviceType: Service,
  name: Name,
  useDefault = false,
) => {
  const entry =
    getActiveModuleByServiceType(serviceType) ??
    (useDefault ? getDefaultModule(serviceType) : undefined)
  const call = entry?.api[String(name)] ?? (() => undefined)
  return call as ApiCall<ServiceApis[Service][Name]>
}

/** Knows the modules that the user's site needs, and which of them serves a service. */
export const moduleManager = {
  getActiveModuleByServiceType,
  getApi,
  getModuleById,
  activate,
  inactivate,
  /** Modules of an earlier list stay registered. */
  setupFromServices: async (services: Pick<SiteService, 'name' | 'setupOptions'>[]) => {
    await moduleTables.loadConfigs()
    registerModule('Sites')
    for (const service of services) {
      const id = getServingModule(service, 'name')
      if (isModuleId(id)) registerModule(id)
    }
  },
}

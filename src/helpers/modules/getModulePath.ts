import { type ModuleId, modulesConfig } from './modulesConfig'
import { serviceTypes } from './serviceTypes'

/** Where the pages of a module lie; its `pagePaths` begin with it. */
export const getModulePath = (moduleId: ModuleId) =>
  serviceTypes[modulesConfig[moduleId].serviceType].path

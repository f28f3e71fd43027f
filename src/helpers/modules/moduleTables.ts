import type { ComponentType, PropsWithChildren } from 'react'
import type { OnDemand } from './onDemand'
import type { ContextWrapper, ModuleApi, ModuleConfig } from './types'

/**
 * The parts of the modules, which the platform may not import: start-up hands them over.
 * The keys are paths below the modules' folder, such as "./Faq/config".
 */
export interface ModuleTables {
  moduleConfigMap: ReadonlyMap<string, ModuleConfig>
  moduleApiMap: ReadonlyMap<string, ModuleApi>
  /** Root components; given children, one shows these in place of its pages. */
  moduleFileMap: ReadonlyMap<string, OnDemand<ComponentType<PropsWithChildren>>>
  contextWrapperMap: ReadonlyMap<string, OnDemand<ContextWrapper>>
  homeWidgetMap: ReadonlyMap<string, OnDemand<ComponentType>>
}

export let moduleTables: ModuleTables = {
  moduleConfigMap: new Map(),
  moduleApiMap: new Map(),
  moduleFileMap: new Map(),
  contextWrapperMap: new Map(),
  homeWidgetMap: new Map(),
}

export const provideModules = (tables: ModuleTables) => {
  moduleTables = tables
}

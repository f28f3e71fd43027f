import type { ComponentType, PropsWithChildren } from 'react'
import type { OnDemand } from './onDemand'
import type { ContextWrapper, ModuleApi, ModuleConfig } from './types'

export interface ProgressProps {
  hasFailed?: boolean
  onRetry?: () => void
}

/**
 * The parts of the modules, which the platform may not import: start-up hands them over.
 * The keys are paths below the modules' folder, such as "./Faq/config".
 */
export interface ModuleTables {
  /** Fills the next two, which are empty before the sign-in. */
  loadConfigs: () => Promise<void>
  moduleConfigMap: ReadonlyMap<string, ModuleConfig>
  moduleApiMap: ReadonlyMap<string, ModuleApi>
  /** Root components; given children, one shows these in place of its pages. */
  moduleFileMap: ReadonlyMap<string, OnDemand<ComponentType<PropsWithChildren>>>
  contextWrapperMap: ReadonlyMap<string, OnDemand<ContextWrapper>>
  homeWidgetMap: ReadonlyMap<string, OnDemand<ComponentType>>
  /** Stands in the place of a part that is not there yet. */
  Progress: ComponentType<ProgressProps>
}

export let moduleTables: ModuleTables = {
  loadConfigs: async () => {},
  moduleConfigMap: new Map(),
  moduleApiMap: new Map(),
  moduleFileMap: new Map(),
  contextWrapperMap: new Map(),
  homeWidgetMap: new Map(),
  Progress: () => null,
}

export const provideModules = (tables: ModuleTables) => {
  moduleTables = tables
}

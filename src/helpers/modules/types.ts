import type { ComponentType } from 'react'
import type { FieldTree } from '@/helpers/records/FieldTree'

/** What the platform reads of a module's config file. */
export interface ModuleConfig {
  moduleId: string
  /** Kept answers of another version are ignored. */
  cacheVersion: string
  modulePath: string
  /** Route name to path pattern; `Module` is the module's own path. */
  pagePaths: Record<string, string>
  /** False keeps the module out. */
  initialize?: () => boolean
  /** Kept for the same contact beyond a logout. */
  logoutSurvivingDataStructure?: FieldTree
}

/** What a module offers to others, by name. */
export type ModuleApi = Readonly<Record<string, unknown>>

/**
 * Gives a component what a module has for others; the module's slice exists around it:
 *
 *     const withSites: ContextWrapper<SitesProps> = Page => props => <Page {...props} sites={…} />
 */
export type ContextWrapper<Given = object> = <Props extends object>(
  component: ComponentType<Props & Given>,
) => ComponentType<Props>

/** What the frame of the pages itself asks of modules. */
interface AskedOfModules {
  'Food.Order': {
    getCartButtonInfo: () => { linkTo: string; itemsCount?: number } | undefined
  }
}

/**
 * The functions that modules offer, by the service type that they serve.
 * A module adds its own where it declares its api:
 *
 *     declare module '@/helpers/modules/types' {
 *       interface ServiceApis { Facilities: typeof api }
 *     }
 */
export interface ServiceApis extends AskedOfModules {}

/** Without a module for the service, a call does nothing. */
export type ApiCall<Call> = Call extends (...args: infer Args) => infer Result
  ? (...args: Args) => Result | undefined
  : undefined

/**
 * What the context wrappers give, by their names. A module adds its own where it has the wrapper:
 *
 *     declare module '@/helpers/modules/types' {
 *       interface ContextProps { withSites: { sites: Site[] } }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: only the modules know their wrappers
export interface ContextProps {}

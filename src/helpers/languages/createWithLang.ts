import type { ModuleId, Namespace } from './types'
import { withModuleLang } from './withModuleLang'

/** The text binding of one module: its pages name only their namespaces. */
export const createWithLang =
  <Id extends ModuleId>(moduleId: Id) =>
  <Name extends Namespace<Id> = never>(namespaces?: Name[]) =>
    withModuleLang(moduleId, namespaces)

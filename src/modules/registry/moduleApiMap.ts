/*
 * Holds the `api` export of each module that has one, loaded at once, under keys such as
 * "./Faq/api".
 */
import type { ModuleApi } from '@/helpers/modules/types'
import { byPath } from './byPath'

export const moduleApiMap = byPath(
  import.meta.glob<ModuleApi>('../*/api.ts', { eager: true, import: 'api' }),
)

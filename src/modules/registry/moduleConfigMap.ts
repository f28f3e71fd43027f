/*
 * Holds the configs of all modules but Core, loaded at once, under keys such as "./Faq/config".
 */
import type { ModuleConfig } from '@/helpers/modules/types'
import { byPath } from './byPath'

export const moduleConfigMap = byPath(
  import.meta.glob<ModuleConfig>(['../*/config.ts', '!../Core/config.ts'], { eager: true }),
)

import type { ModuleApi, ModuleConfig } from '@/helpers/modules/types'
import { byPath } from './byPath'
import { moduleLoaders } from './moduleLoaders'

/** What has to be there at once when somebody is signed in, and is of no use before. */
export default {
  moduleLoaders,
  moduleConfigMap: byPath(
    import.meta.glob<ModuleConfig>(['../modules/*/config.ts', '!../modules/Core/config.ts'], {
      eager: true,
    }),
  ),
  moduleApiMap: byPath(
    import.meta.glob<ModuleApi>('../modules/*/api.ts', { eager: true, import: 'api' }),
  ),
}

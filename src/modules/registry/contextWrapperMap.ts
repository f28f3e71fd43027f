import type { ContextWrapper } from '@/helpers/modules/types'
import { byPathOnDemand } from './byPath'

/** What the modules have for the pages of others. */
export const contextWrapperMap = byPathOnDemand(
  import.meta.glob<{ default: ContextWrapper }>([
    '../*/context/with*.{ts,tsx}',
    '!../*/context/withLang.ts',
    '!../*/context/*.test.tsx',
  ]),
)

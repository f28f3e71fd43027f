import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { layKeptOver } from '@/helpers/persistence/layKeptOver'
import type { ModuleEntry } from '@/helpers/persistence/localState'
import { readLocalState } from '@/helpers/persistence/readLocalState'
import { type SharedState, sharedDefaultState } from '@/helpers/store/sharedReducer'
import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { coreCacheVersion, neverRestored, sharedCacheVersion } from '@/modules/Core/config'
import { defaultState } from '@/modules/Core/reducers/defaultState'
import type { CoreState } from '@/modules/Core/types/CoreState'
import { isIndexedDbAvailable } from './isIndexedDbAvailable'

export const readKeptState = async () => {
  const entries = await readLocalState<[ModuleEntry<CoreState>, ModuleEntry<SharedState>]>(
    'Core',
    'Shared',
  )
  // Without a session, the entry is one that a logout had no time to remove.
  const core = hasSession() ? entries[0] : undefined
  const shared = entries[1]

  const state: Partial<RootState> = {}
  if (core?.version === coreCacheVersion) {
    state.Core = layKeptOver(defaultState, core.data, neverRestored)
  }
  if (shared?.version === sharedCacheVersion) {
    state.Shared = layKeptOver(sharedDefaultState, shared.data)
  }
  const canKeep = entries.length > 0 || (await isIndexedDbAvailable())
  return { core, state, errors: canKeep ? [] : [APP_ERRORS.INDEX_DB_SUPPORT] }
}

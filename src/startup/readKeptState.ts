import { clear } from 'idb-keyval'
import { AppCache } from '@/helpers/cache/AppCache'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { askStorage } from '@/helpers/persistence/askStorage'
import { layKeptOver } from '@/helpers/persistence/layKeptOver'
import { localState, type ModuleEntry } from '@/helpers/persistence/localState'
import { readLocalState } from '@/helpers/persistence/readLocalState'
import { rescue } from '@/helpers/rescue/rescue'
import { type SharedState, sharedDefaultState } from '@/helpers/store/sharedReducer'
import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { coreCacheVersion, neverRestored, sharedCacheVersion } from '@/modules/Core/config'
import { defaultState } from '@/modules/Core/reducers/defaultState'
import type { CoreState } from '@/modules/Core/types/CoreState'
import { isIndexedDbAvailable } from './isIndexedDbAvailable'

/** What the last visit left, unless it kept the app from starting. */
export const readKeptState = async () => {
  if (rescue.getReason()) {
    await Promise.all([askStorage(() => clear(localState)), AppCache.flush()])
  }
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
  const canKeep = entries.length > 0 || (await askStorage(isIndexedDbAvailable)) !== false
  return { core, state, errors: canKeep ? [] : [APP_ERRORS.INDEX_DB_SUPPORT] }
}

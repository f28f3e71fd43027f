import { awaitOwnState } from '@/helpers/persistence/awaitOwnState'
import { getOwnKey } from '@/helpers/persistence/getOwnKey'
import { noteKeptSlice } from '@/helpers/persistence/keepSlice'
import { keptSlices } from '@/helpers/persistence/keptSlices'
import { readEntries } from '@/helpers/persistence/readLocalState'
import { sharedFields } from '@/helpers/store/sharedFields'
import { store } from '@/helpers/store/store'
import { coreCacheVersion, sharedCacheVersion } from '@/modules/Core/config'
import { keptFields } from '@/modules/Core/types/keptFields'

/**
 * From here on, the device keeps what changes in the slices that are there from the start. What
 * they begin with is left alone: something better may be kept that could not be read in time.
 */
export const followFirstSlices = (hasAnswered = false) => {
  keptSlices.describe('Core', keptFields, { version: coreCacheVersion })
  keptSlices.describe('Shared', sharedFields, { version: sharedCacheVersion, isShared: true })
  const state = store.getState()
  noteKeptSlice('Core', state.Core, state)
  noteKeptSlice('Shared', state.Shared, state)
  if (!hasAnswered)
    awaitOwnState('Shared', state.Shared, readEntries('Shared', getOwnKey('Shared')))
}

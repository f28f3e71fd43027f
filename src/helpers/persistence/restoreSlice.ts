import { moduleTables } from '@/helpers/modules/moduleTables'
import { putFields } from '@/helpers/records/putFields'
import { store } from '@/helpers/store/store'
import type { RootState, SliceReducer } from '@/helpers/store/types'
import { getSlice } from './getSlice'
import { getSurvivorsKey } from './getSurvivorsKey'
import { getUserId } from './getUserId'
import { noteKeptFields } from './keepSlice'
import { layKeptOver } from './layKeptOver'
import type { ModuleEntry } from './localState'
import { readLocalState } from './readLocalState'
import { restorable, sliceRestored } from './restorable'
import { restoredFor } from './restoredFor'
import { getWritten } from './written'

/** The data of an entry, where it has the current version and is this user's or nobody's. */
const getOwnData = (entry?: ModuleEntry, version?: string, userId?: string) => {
  const isOwn = entry?.userId === null || entry?.userId === userId
  return isOwn && entry?.version === version ? entry?.data : undefined
}

export const isSliceRestored = (id: keyof RootState, contactId?: string) =>
  store.getState()[id] !== undefined && restoredFor.get(id) === contactId

/**
 * Gives a module its slice: the initial state, over it what this user left, and over that what
 * survived the last logout. For somebody who signs in again within one visit, a slice that is
 * there already has been emptied.
 */
export const restoreSlice = async <Id extends keyof RootState>(
  id: Id,
  reducer: SliceReducer<RootState[Id]>,
  contactId?: string,
) => {
  await moduleTables.loadConfigs()
  const config = moduleTables.moduleConfigMap.get(`./${id}/config`)
  const keys = [id, getSurvivorsKey(id, contactId)]
  const [entry, survivors = {}] = await readLocalState<[ModuleEntry, object]>(...keys)

  // Two parts of a page may have waited for the same slice.
  if (isSliceRestored(id, contactId)) return
  if (!getSlice(store.getState(), id)) store.injectReducer(id, restorable(id, reducer))
  const state = store.getState()
  const userId = getUserId(state)
  const data = getOwnData(entry, config?.cacheVersion, userId) ?? {}
  const slice = layKeptOver(getSlice(state, id) ?? {}, data, config?.neverRestored)
  const restored = {
    ...putFields(slice, survivors, config?.logoutSurvivingDataStructure),
    ...getWritten(id, config?.cacheVersion, contactId),
  }
  store.dispatch(sliceRestored(id, restored))
  if (config && userId) noteKeptFields(id, { version: config.cacheVersion, userId }, data)
  restoredFor.set(id, contactId)
}

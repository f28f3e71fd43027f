import { moduleTables } from '@/helpers/modules/moduleTables'
import { putFields } from '@/helpers/records/putFields'
import { store } from '@/helpers/store/store'
import type { RootState, SliceReducer } from '@/helpers/store/types'
import { getOwnKey } from './getOwnKey'
import { getSlice } from './getSlice'
import { getSurvivorsKey } from './getSurvivorsKey'
import { getUserId } from './getUserId'
import type { KeptFields } from './KeptFields'
import { noteKeptSlice } from './keepSlice'
import { keptSlices } from './keptSlices'
import type { ModuleEntry } from './localState'
import { readFields } from './readFields'
import { readLocalState } from './readLocalState'
import { restorable, sliceRestored } from './restorable'
import { restoredFor } from './restoredFor'
import { getWritten } from './written'

/** The data of an entry, where they are this user's or nobody's. */
const getData = (entry?: ModuleEntry, userId?: string) =>
  entry?.userId === null || entry?.userId === userId ? entry?.data : undefined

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
  fields: KeptFields<NonNullable<RootState[Id]>>,
  contactId?: string,
) => {
  await moduleTables.loadConfigs()
  const config = moduleTables.moduleConfigMap.get(`./${id}/config`)
  const keys = [id, getOwnKey(id), getSurvivorsKey(id, contactId)]
  const [entry, ownEntry, survivors = {}] = await readLocalState<
    [ModuleEntry, ModuleEntry, object]
  >(...keys)

  // Two parts of a page may have waited for the same slice.
  if (isSliceRestored(id, contactId)) return
  keptSlices.describe(id, fields, { version: config?.cacheVersion })
  if (!getSlice(store.getState(), id)) store.injectReducer(id, restorable(id, reducer))
  const state = store.getState()
  const userId = getUserId(state)
  const isCurrent = entry?.version === config?.cacheVersion
  const answers = readFields(fields.answers, isCurrent ? getData(entry, userId) : {})
  // Earlier versions kept both in one entry.
  const own = readFields(fields.own, getData(ownEntry ?? entry, userId))
  const initial = getSlice(state, id)
  const slice = { ...initial, ...answers, ...own }
  const restored = {
    ...putFields(slice, survivors, config?.logoutSurvivingDataStructure),
    ...readFields(fields.writing, getWritten(id, contactId)),
  }
  // Also where nothing could be read: an empty cart must not take the place of one that is there.
  noteKeptSlice(id, { ...initial, ...answers, ...(ownEntry && own) }, state)
  restoredFor.set(id, contactId)
  store.dispatch(sliceRestored(id, restored))
}

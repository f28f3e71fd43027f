import { moduleTables } from '@/helpers/modules/moduleTables'
import { store } from '@/helpers/store/store'
import type { RootState, SliceReducer } from '@/helpers/store/types'
import { askStorage } from './askStorage'
import { awaitOwnState } from './awaitOwnState'
import { getOwnKey } from './getOwnKey'
import { getSlice } from './getSlice'
import { getSurvivorsKey } from './getSurvivorsKey'
import type { KeptFields } from './KeptFields'
import { keptSlices } from './keptSlices'
import { putSurvivors } from './putSurvivors'
import { readFields } from './readFields'
import { readEntries } from './readLocalState'
import { readSlice, type SliceEntries } from './readSlice'
import { restorable, sliceRestored } from './restorable'
import { restoredFor } from './restoredFor'
import { getWritten } from './written'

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
  const answer = readEntries<SliceEntries>(id, getOwnKey(id), getSurvivorsKey(id, contactId))
  const entries = await askStorage(() => answer)

  // Two parts of a page may have waited for the same slice.
  if (isSliceRestored(id, contactId)) return
  const config = moduleTables.moduleConfigMap.get(`./${id}/config`)
  keptSlices.describe(id, fields, { version: config?.cacheVersion })
  if (!getSlice(store.getState(), id)) store.injectReducer(id, restorable(id, reducer))
  const initial = getSlice(store.getState(), id) ?? {}
  const isNew = !restoredFor.has(id)
  const slice = {
    // Once it is there, the store knows more than the device: only the contact has become known.
    ...(isNew ? readSlice(id, initial, entries ?? []) : putSurvivors(id, initial, entries?.[2])),
    ...readFields(fields.writing, getWritten(id, contactId)),
  }
  if (isNew && !entries) awaitOwnState(id, slice, answer)
  restoredFor.set(id, contactId)
  store.dispatch(sliceRestored(id, slice))
}

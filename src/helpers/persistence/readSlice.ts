import { store } from '@/helpers/store/store'
import { getUserId } from './getUserId'
import { noteKeptSlice } from './keepSlice'
import { keptSlices } from './keptSlices'
import type { ModuleEntry } from './localState'
import { putSurvivors } from './putSurvivors'
import { readFields } from './readFields'

/** What the device has of a slice: answers, what is the user's own, and what survived a logout. */
export type SliceEntries = [ModuleEntry?, ModuleEntry?, object?]

/** The data of an entry, where they are this user's or nobody's. */
const getData = (entry?: ModuleEntry, userId?: string) =>
  entry?.userId === null || entry?.userId === userId ? entry?.data : undefined

/** Lays what the device has over what the slice begins with. */
export const readSlice = (
  id: string,
  begun: object,
  [entry, ownEntry, survivors]: SliceEntries,
): object => {
  const state = store.getState()
  const userId = getUserId(state)
  const fields = keptSlices.of(id)
  const isCurrent = entry?.version === fields.version
  const answers = readFields(fields.answers, isCurrent ? getData(entry, userId) : {})
  const own = readFields(fields.own, getData(ownEntry, userId))
  const slice = { ...begun, ...answers, ...own }
  // Also where nothing could be read: an empty cart must not take the place of one that is there.
  noteKeptSlice(id, slice, state)
  return putSurvivors(id, slice, survivors)
}

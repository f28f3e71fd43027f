import type { RootState } from '@/helpers/store/types'
import { hasSession } from '@/helpers/tokens/hasSession'
import { getOwnKey } from './getOwnKey'
import { getSlice } from './getSlice'
import { getUserId } from './getUserId'
import { keepSurvivors } from './keepSurvivors'
import { keptSlices } from './keptSlices'
import type { ModuleEntry } from './localState'
import { ownState } from './ownState'
import type { PersistenceMessage } from './PersistenceMessage'

/** What the device has of each entry. A large list takes its time: it goes only when it has changed. */
const kept = new Map<string, ModuleEntry>()

/** Each slice as it was when it was last compared: most actions change none of them. */
const compared = new Map<string, object>()

/** To be called when the device forgets what belongs to a user. */
export const forgetKeptSlices = () => {
  for (const [key, { userId }] of kept) if (userId !== null) kept.delete(key)
  compared.clear()
}

/** The entries that a slice makes, by their keys; none as long as nobody is known whose they are. */
const getEntries = (id: string, slice: object, state: RootState): [string, ModuleEntry][] => {
  const { version, isShared, own, answers } = keptSlices.of(id)
  const userId = isShared ? null : hasSession() && getUserId(state)
  if (version === undefined || userId === false || userId === undefined) return []
  const values = new Map<string, unknown>(Object.entries(slice))
  const pick = (part = {}) =>
    Object.fromEntries(Object.keys(part).map(name => [name, values.get(name)]))
  // The page may end between the two: answers can be had again.
  const entries: [string, ModuleEntry][] = [
    [getOwnKey(id), { version: '', userId, data: pick(own) }],
    [id, { version, userId, data: pick(answers) }],
  ]
  return entries.filter(([, { data }]) => Object.keys(data).length > 0)
}

/**
 * What came from the device, or is kept by another window, need not be written again. More than
 * that: written late, it would undo what others have changed since.
 */
export const noteKeptSlice = (id: string, slice: object, state: RootState) => {
  for (const [key, entry] of getEntries(id, slice, state)) kept.set(key, entry)
}

const keepEntry = (key: string, entry: ModuleEntry): PersistenceMessage[] => {
  const { data, ...by } = entry
  const last = kept.get(key)
  kept.set(key, entry)
  const known = last?.version === by.version && last.userId === by.userId ? last.data : {}
  const changed = Object.entries(data).filter(
    ([name, value]) => !Object.hasOwn(known, name) || value !== known[name],
  )
  if (changed.length === 0) return []
  return [
    { type: 'SLICE_CHANGED', info: { key, val: { ...by, data: Object.fromEntries(changed) } } },
  ]
}

/** What the device has yet to learn of a slice. */
export const keepSlice = (id: string, state: RootState): PersistenceMessage[] => {
  const slice = getSlice(state, id)
  const last = compared.get(id)
  if (!slice || slice === last || !ownState.isKnown(id)) return []
  const entries = getEntries(id, slice, state)
  if (entries.length === 0) return []
  compared.set(id, slice)
  return [
    ...entries.flatMap(([key, entry]) => keepEntry(key, entry)),
    ...(last ? keepSurvivors(id, slice, last, state.Core.user.contactId) : []),
  ]
}

import type { PersistLocally, RootState } from '@/helpers/store/types'
import { getOwnKey } from './getOwnKey'
import { getSlice } from './getSlice'
import { getUserId } from './getUserId'
import { keptSlices } from './keptSlices'
import type { ModuleEntry } from './localState'
import type { PersistenceMessage } from './PersistenceMessage'

type Owner = Pick<ModuleEntry, 'version' | 'userId'>

interface Kept {
  owner: string
  fields: Record<string, unknown>
}

/** What the device has of each entry. A large list takes its time: it goes only when it has changed. */
const kept = new Map<string, Kept>()

/** To be called when the device forgets its entries. */
export const forgetKeptSlices = () => kept.clear()

const getOwner = ({ version, userId }: Owner) => `${version} ${userId}`

/**
 * Fields that came from the device, or are kept by another window, need not be written again. More
 * than that: written late, they would undo what others have changed since.
 */
export const noteKeptFields = (key: string, by: Owner, fields: object) => {
  const owner = getOwner(by)
  const last = kept.get(key)
  const known = last?.owner === owner ? last.fields : {}
  kept.set(key, { owner, fields: { ...known, ...fields } })
}

const keepEntry = (key: string, by: Owner, fields: Kept['fields']): PersistenceMessage[] => {
  const names = Object.keys(fields)
  if (names.length === 0) return []
  const owner = getOwner(by)
  const last = kept.get(key)
  kept.set(key, { owner, fields })
  if (last?.owner !== owner) return [{ info: { key, val: { ...by, data: fields } } }]
  const changed = names.filter(name => fields[name] !== last.fields[name])
  if (changed.length === 0) return []
  const data = Object.fromEntries(changed.map(name => [name, fields[name]]))
  return [{ type: 'SLICE_CHANGED', info: { key, val: { ...by, data } } }]
}

export const keepSlice = (
  { moduleId, cacheVersion: version, userSpecific = true }: PersistLocally,
  state: RootState,
): PersistenceMessage[] => {
  const slice = getSlice(state, moduleId)
  if (!slice) return []
  const userId = userSpecific ? (getUserId(state) ?? null) : null
  const values = new Map<string, unknown>(Object.entries(slice))
  const pick = (fields = {}) =>
    Object.fromEntries(Object.keys(fields).map(name => [name, values.get(name)]))
  const { answers, own } = keptSlices.of(moduleId)
  // The page may end between the two, and earlier versions kept what is the user's own with the answers.
  return [
    ...keepEntry(getOwnKey(moduleId), { version: '', userId }, pick(own)),
    ...keepEntry(moduleId, { version, userId }, pick(answers)),
  ]
}

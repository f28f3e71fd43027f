import { moduleTables } from '@/helpers/modules/moduleTables'
import type { PersistLocally, RootState } from '@/helpers/store/types'
import { getSlice } from './getSlice'
import { getUserId } from './getUserId'
import type { PersistenceMessage } from './PersistenceMessage'

interface Kept {
  owner: string
  fields: Record<string, unknown>
}

/** What the device has of each slice. A large list takes its time: it goes only when it has changed. */
const kept = new Map<string, Kept>()

/** To be called when the device forgets its entries. */
export const forgetKeptSlices = () => kept.clear()

const getOwner = (version: string, userId: string | null) => `${version} ${userId}`

/**
 * Fields that came from the device, or are kept by another window, need not be written again. More
 * than that: written late, they would undo what others have changed since.
 */
export const noteKeptFields = (
  moduleId: string,
  { version, userId }: { version: string; userId: string | null },
  fields: object,
) => {
  const owner = getOwner(version, userId)
  const last = kept.get(moduleId)
  const known = last?.owner === owner ? last.fields : {}
  kept.set(moduleId, { owner, fields: { ...known, ...fields } })
}

export const keepSlice = (
  { moduleId, cacheVersion: version, userSpecific = true }: PersistLocally,
  state: RootState,
): PersistenceMessage[] => {
  const slice = getSlice(state, moduleId)
  if (!slice) return []
  const { neverRestored = [] } = moduleTables.moduleConfigMap.get(`./${moduleId}/config`) ?? {}
  const userId = userSpecific ? (getUserId(state) ?? null) : null
  const owner = getOwner(version, userId)
  const fields = Object.fromEntries(
    Object.entries({ ...slice, locks: {} }).filter(([name]) => !neverRestored.includes(name)),
  )
  const last = kept.get(moduleId)
  kept.set(moduleId, { owner, fields })
  if (last?.owner !== owner) {
    return [{ info: { key: moduleId, val: { version, userId, data: fields } } }]
  }
  // A field that the slice no longer has must not come back from the device.
  const names = Object.keys({ ...last.fields, ...fields })
  const changed = names.filter(name => fields[name] !== last.fields[name])
  const data = Object.fromEntries(changed.map(name => [name, fields[name]]))
  const val = { version, userId, data }
  return [{ type: 'SLICE_CHANGED', info: { key: moduleId, val } }]
}

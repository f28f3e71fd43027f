import { moduleTables } from '@/helpers/modules/moduleTables'
import type { PersistLocally, RootState } from '@/helpers/store/types'
import { getSlice } from './getSlice'
import { getUserId } from './getUserId'
import type { PersistenceMessage } from './PersistenceMessage'

interface Kept {
  owner: string
  fields: Record<string, unknown>
}

/** What was handed over last. A large list takes its time: it goes only when it has changed. */
const kept = new Map<string, Kept>()

/** To be called when the device forgets its entries. */
export const forgetKeptSlices = () => kept.clear()

export const keepSlice = (
  { moduleId, cacheVersion: version, userSpecific = true }: PersistLocally,
  state: RootState,
): PersistenceMessage[] => {
  const slice = getSlice(state, moduleId)
  if (!slice) return []
  const { neverRestored = [] } = moduleTables.moduleConfigMap.get(`./${moduleId}/config`) ?? {}
  const userId = userSpecific ? (getUserId(state) ?? null) : null
  const owner = `${version} ${userId}`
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

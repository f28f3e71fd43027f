import { delMany, entries, set, update } from 'idb-keyval'
import { localState, type ModuleEntry } from '@/helpers/persistence/localState'
import type { PersistenceMessage } from '@/helpers/persistence/PersistenceMessage'

const removeEntries = async (isUnwanted: (userId: string) => boolean) => {
  const stored = await entries<string, Partial<ModuleEntry>>(localState)
  const unwanted = stored.filter(([, { userId }]) => userId && isUnwanted(userId))
  await delMany(
    unwanted.map(([key]) => key),
    localState,
  )
}

const apply = (message: PersistenceMessage) => {
  if (message.type === 'LOGGED_IN') {
    return removeEntries(userId => userId !== message.info.userId)
  }
  if (message.type === 'LOGOUT') return removeEntries(() => true)
  const { key, val } = message.info
  if (message.type !== 'SLICE_CHANGED') return set(key, val, localState)
  return update<ModuleEntry>(
    key,
    kept => ({ ...message.info.val, data: { ...kept?.data, ...message.info.val.data } }),
    localState,
  )
}

// One after another: a login removes entries, and must not remove what is written after it.
let queue = Promise.resolve()

addEventListener('message', ({ data }: MessageEvent<PersistenceMessage>) => {
  queue = queue.then(() => apply(data)).catch(console.error)
})

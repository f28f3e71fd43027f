import { delMany, entries, set, update } from 'idb-keyval'
import { readOwnKey } from '@/helpers/persistence/getOwnKey'
import { localState, type ModuleEntry } from '@/helpers/persistence/localState'
import type { PersistenceMessage } from '@/helpers/persistence/PersistenceMessage'

/** Nobody knows any more who has seen the images that earlier versions have kept. */
const getOwner = (key: string, { userId }: Partial<ModuleEntry>) =>
  userId ?? (key.startsWith('image_') ? 'unknown' : null)

const removeEntries = async (isUnwanted: (owner: string, key: string) => boolean) => {
  const stored = await entries<string, Partial<ModuleEntry>>(localState)
  const unwanted = stored.filter(([key, entry]) => {
    const owner = getOwner(key, entry)
    return owner && isUnwanted(owner, key)
  })
  await delMany(
    unwanted.map(([key]) => key),
    localState,
  )
}

/** In another window, another user may have signed in since: nothing of theirs is mixed in. */
const change = (changes: ModuleEntry, kept?: ModuleEntry): ModuleEntry => {
  const isSame = kept?.userId === changes.userId && kept.version === changes.version
  return isSame ? { ...changes, data: { ...kept.data, ...changes.data } } : changes
}

const apply = (message: PersistenceMessage) => {
  if (message.type === 'LOGGED_IN') {
    return removeEntries(owner => owner !== message.info.userId)
  }
  if (message.type === 'LOGOUT') return removeEntries(() => true)
  if (message.type === 'SESSION_ENDED') return removeEntries((_, key) => !readOwnKey(key))
  if (message.type === 'SLICE_CHANGED') {
    const { key, val } = message.info
    return update<ModuleEntry>(key, kept => change(val, kept), localState)
  }
  if (message.type === undefined) return set(message.info.key, message.info.val, localState)
}

// One after another: a login removes entries, and must not remove what is written after it.
let queue = Promise.resolve()

addEventListener('message', ({ data, ports }: MessageEvent<PersistenceMessage>) => {
  queue = queue
    .then(() => apply(data))
    .catch(console.error)
    .then(() => ports[0]?.postMessage(data.type))
})

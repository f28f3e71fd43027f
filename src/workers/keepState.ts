import { delMany, entries, set, setMany, update } from 'idb-keyval'
import { AppCache } from '@/helpers/cache/AppCache'
import { readOwnKey } from '@/helpers/persistence/getOwnKey'
import { localState, type ModuleEntry } from '@/helpers/persistence/localState'
import type { PersistenceMessage } from '@/helpers/persistence/PersistenceMessage'
import { pickFields } from '@/helpers/records/pickFields'

/** An image that came before the name of the user may be anybody's. */
const getOwner = (key: string, { userId }: Partial<ModuleEntry>) =>
  userId ?? (key.startsWith('image_') ? 'unknown' : null)

const removeEntries = async (
  isUnwanted: (owner: string, key: string, entry: Partial<ModuleEntry>) => boolean,
) => {
  const stored = await entries<string, Partial<ModuleEntry>>(localState)
  const unwanted = stored.filter(([key, entry]) => {
    const owner = getOwner(key, entry)
    return owner && isUnwanted(owner, key, entry)
  })
  await delMany(
    unwanted.map(([key]) => key),
    localState,
  )
}

/** Leaves what the user has done. */
const forgetAnswers = (spared?: string) =>
  removeEntries((_, key) => !readOwnKey(key) && key !== spared)

/** Enough to ask about an order, without what was ordered. */
const openOrderFields = {
  trackingId: true,
  orderId: true,
  siteId: true,
  date: true,
  status: true,
  way: true,
  leftAt: true,
} as const

/**
 * Leaves only the orders that may have been paid: their user hears of them at the next login, and pays
 * none twice. Another user's login removes these, too.
 */
const forgetUser = async () => {
  const orders: [string, ModuleEntry][] = []
  await removeEntries((_, key, { data, ...entry }) => {
    const open = readOwnKey(key) ? data?.openOrders : undefined
    const openOrders = Array.isArray(open)
      ? open.map(order => pickFields(order, openOrderFields))
      : []
    if (openOrders.length > 0)
      orders.push([key, { version: '', userId: null, ...entry, data: { openOrders } }])
    return true
  })
  if (orders.length > 0) await setMany(orders, localState)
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
  if (message.type === 'LOGOUT') return forgetUser()
  if (message.type === 'SESSION_ENDED') return forgetAnswers()
  if (message.type === 'SLICE_CHANGED') {
    const { key, val } = message.info
    return update<ModuleEntry>(key, kept => change(val, kept), localState)
  }
  if (message.type === undefined) return set(message.info.key, message.info.val, localState)
}

/** Pictures and answers can be had again. The app starts from those of `Core`, and they are small. */
const makeRoom = async () => {
  await AppCache.flush()
  await forgetAnswers('Core')
}

const isOutOfRoom = (error: unknown) =>
  error instanceof DOMException && error.name === 'QuotaExceededError'

/** Whatever the device refuses is tried again. */
const insist = async (message: PersistenceMessage) => {
  try {
    await apply(message)
  } catch (error) {
    if (isOutOfRoom(error)) await makeRoom()
    await apply(message)
  }
}

/** What the user has done and the device has yet to take, by its key. */
const awaited = new Map<string, ModuleEntry>()

const keepChange = async (key: string, changes: ModuleEntry) => {
  const val = change(changes, awaited.get(key))
  if (readOwnKey(key)) awaited.set(key, val)
  await insist({ type: 'SLICE_CHANGED', info: { key, val } })
  awaited.delete(key)
}

/** Tries once more what was refused before. Says no only where the device has no room for it. */
const keepAwaited = async () => {
  let hasRoom = true
  for (const [key, val] of awaited) {
    await keepChange(key, val).catch(error => {
      console.error(error)
      if (isOutOfRoom(error)) hasRoom = false
    })
  }
  return hasRoom
}

/** Does what the page asks for, and answers a `REPORT`. */
export const keepState = (message: PersistenceMessage): Promise<unknown> => {
  if (message.type === 'REPORT') return keepAwaited()
  if (message.type === 'SLICE_CHANGED') return keepChange(message.info.key, message.info.val)
  if (message.type === 'LOGOUT' || message.type === 'LOGGED_IN') awaited.clear()
  return insist(message)
}

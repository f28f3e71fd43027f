import { clear, createStore, del, get, keys, set } from 'idb-keyval'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'

/** The answer to a read, as it is stored. */
interface CachedResponseEntry {
  url: string
  ok: true
  status: number
  /** JSON of the headers by name. */
  headers: string
  /** JSON of the body. */
  json: string
}

interface StoredRecord {
  value: CachedResponseEntry
  expireTime: number
}

const twoMinutes = 120_000
const secondsToWait = 1
const store = createStore('app_cache', 'responses')

/** No call fails or waits because of its cache: what can't be read or stored counts as a miss. */
const attempt = <Value>(work: () => Promise<Value>) =>
  withTimeLimit(secondsToWait, Promise.resolve().then(work))

/** The answers to recent reads, by the key of their request. */
export const AppCache = {
  getValue: (key: string) =>
    attempt(async () => {
      const record = await get<StoredRecord>(key, store)
      if (!record || record.expireTime > Date.now()) return record?.value
      await del(key, store)
    }),
  setValue: (key: string, value: CachedResponseEntry, lifetime = twoMinutes) =>
    attempt(() => set(key, { value, expireTime: Date.now() + lifetime }, store)),
  remove: (key: string) => attempt(() => del(key, store)),
  keys: async () => (await attempt(() => keys<string>(store))) ?? [],
  flush: () => attempt(() => clear(store)),
}

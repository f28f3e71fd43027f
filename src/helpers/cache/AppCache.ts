import { clear, createStore, del, get, keys, set } from 'idb-keyval'
import { askStorage } from '@/helpers/persistence/askStorage'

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
const store = createStore('app_cache', 'responses')

/**
 * The answers to recent reads, by the key of their request. No call fails because of its cache:
 * what can't be read or stored counts as a miss.
 */
export const AppCache = {
  getValue: (key: string) =>
    askStorage(async () => {
      const record = await get<StoredRecord>(key, store)
      if (!record || record.expireTime > Date.now()) return record?.value
      await del(key, store)
    }),
  setValue: (key: string, value: CachedResponseEntry, lifetime = twoMinutes) =>
    askStorage(() => set(key, { value, expireTime: Date.now() + lifetime }, store)),
  remove: (key: string) => askStorage(() => del(key, store)),
  keys: async () => (await askStorage(() => keys<string>(store))) ?? [],
  flush: () => askStorage(() => clear(store)),
}

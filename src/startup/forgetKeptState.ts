import { clear, entries, setMany } from 'idb-keyval'
import { AppCache } from '@/helpers/cache/AppCache'
import { getOwnKey } from '@/helpers/persistence/getOwnKey'
import { localState, type ModuleEntry } from '@/helpers/persistence/localState'
import { storeText } from '@/helpers/persistence/storeText'
import { forgetWritten } from '@/helpers/persistence/written'
import { rescue } from '@/helpers/rescue/rescue'

const key = 'rescued'

/** Of a version that no module has: its answers count no longer, but what is the user's own does. */
const outdate = ([id, entry]: [string, ModuleEntry]): [string, ModuleEntry] => [
  id,
  { ...entry, version: '' },
]

/**
 * For a start after one that failed: what the last visit left may have been the reason. What the
 * user has done can't be had again, so it goes only when the same failure comes back. The language
 * always stays.
 */
export const forgetKeptState = async () => {
  const reason = rescue.getReason() ?? ''
  const isRepeated = sessionStorage.getItem(key) === reason
  storeText(sessionStorage, key, reason)
  AppCache.flush()
  const stored = await entries<string, ModuleEntry>(localState)
  const slices = stored.filter(([, { data }]) => data)
  if (!isRepeated) return setMany(slices.map(outdate), localState)
  forgetWritten()
  const language = slices.filter(([id]) => id === getOwnKey('Shared'))
  await clear(localState)
  await setMany(language, localState)
}

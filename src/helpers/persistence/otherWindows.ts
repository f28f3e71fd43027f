import { moduleTables } from '@/helpers/modules/moduleTables'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getSlice } from './getSlice'
import { getUserId } from './getUserId'
import { noteKeptFields } from './keepSlice'
import type { ModuleEntry } from './localState'
import type { PersistenceMessage } from './PersistenceMessage'
import { sliceRestored } from './restorable'

interface SharedChange {
  key: string
  val: ModuleEntry
  changedAt: number
}

const channel = new BroadcastChannel('shared_state')

/** By slice and field: of two changes at the same time, the later one counts in all windows. */
const changeTimes = new Map<string, number>()

const pickShared = (key: string, data: object) => {
  const { sharedByWindows = [] } = moduleTables.moduleConfigMap.get(`./${key}/config`) ?? {}
  return Object.entries(data)
    .filter(([name]) => sharedByWindows.includes(name))
    .map(([name, value]) => ({ name, value, id: `${key} ${name}` }))
}

/** Tells the other windows of this device what they are to agree on. */
export const tellOtherWindows = (message: PersistenceMessage) => {
  if (message.type !== 'SLICE_CHANGED') return
  const { key, val } = message.info
  const shared = pickShared(key, val.data)
  if (shared.length === 0) return
  const last = Math.max(...shared.map(({ id }) => changeTimes.get(id) ?? 0))
  // Two windows may change something within the same millisecond, and clocks are set back.
  const changedAt = Math.max(Date.now(), last + 1) + Math.random()
  for (const { id } of shared) changeTimes.set(id, changedAt)
  const data = Object.fromEntries(shared.map(({ name, value }) => [name, value]))
  channel.postMessage({ key, val: { ...val, data }, changedAt } satisfies SharedChange)
}

/** Takes over what another window of the same user has changed. */
export const followOtherWindows = (getState: () => RootState, dispatch: AppDispatch) => {
  channel.onmessage = ({ data: { key, val, changedAt } }: MessageEvent<SharedChange>) => {
    const slice = getSlice(getState(), key)
    const version = moduleTables.moduleConfigMap.get(`./${key}/config`)?.cacheVersion
    if (!slice || val.version !== version || val.userId !== getUserId(getState())) return
    const news = pickShared(key, val.data).filter(
      ({ id }) => changedAt > (changeTimes.get(id) ?? 0),
    )
    for (const { id } of news) changeTimes.set(id, changedAt)
    const fields = Object.fromEntries(news.map(({ name, value }) => [name, value]))
    noteKeptFields(key, val, fields)
    dispatch(sliceRestored(key, { ...slice, ...fields }))
  }
}

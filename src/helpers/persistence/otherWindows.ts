import type { AppDispatch, RootState } from '@/helpers/store/types'
import { readOwnKey } from './getOwnKey'
import { getSlice } from './getSlice'
import { getUserId } from './getUserId'
import { noteKeptSlice } from './keepSlice'
import { keptSlices } from './keptSlices'
import type { ModuleEntry } from './localState'
import { ownState } from './ownState'
import type { PersistenceMessage } from './PersistenceMessage'
import { readFields } from './readFields'
import { sliceRestored } from './restorable'

interface SharedChange {
  moduleId: string
  val: ModuleEntry
  changedAt: number
}

const channel = new BroadcastChannel('shared_state')

/** By slice and field: of two changes at the same time, the later one counts in all windows. */
const changeTimes = new Map<string, number>()

const getTime = (moduleId: string, field: string) => changeTimes.get(`${moduleId} ${field}`) ?? 0

const setTime = (moduleId: string, fields: object, time: number) => {
  for (const name of Object.keys(fields)) changeTimes.set(`${moduleId} ${name}`, time)
}

/** Tells the other windows of this device what the user has done in this one. */
export const tellOtherWindows = (message: PersistenceMessage) => {
  if (message.type !== 'SLICE_CHANGED') return
  const { key, val } = message.info
  const moduleId = readOwnKey(key)
  if (!moduleId) return
  const last = Math.max(...Object.keys(val.data).map(name => getTime(moduleId, name)))
  // Two windows may change something within the same millisecond, and clocks are set back.
  const changedAt = Math.max(Date.now(), last + 1) + Math.random()
  setTime(moduleId, val.data, changedAt)
  channel.postMessage({ moduleId, val, changedAt } satisfies SharedChange)
}

/** Takes over what another window of the same user has changed. */
export const followOtherWindows = (getState: () => RootState, dispatch: AppDispatch) => {
  channel.onmessage = async ({ data }: MessageEvent<SharedChange>) => {
    const { moduleId, val, changedAt } = data
    await ownState.untilKnown(moduleId)
    const slice = getSlice(getState(), moduleId)
    if (!slice || val.userId !== getUserId(getState())) return
    const news = Object.entries(val.data).filter(([name]) => changedAt > getTime(moduleId, name))
    const changes = Object.fromEntries(news)
    setTime(moduleId, changes, changedAt)
    // A field that is empty now has no form to be read by.
    const emptied = Object.fromEntries(news.filter(([, value]) => value === undefined))
    const fields = { ...readFields(keptSlices.of(moduleId).own, changes), ...emptied }
    const next = { ...slice, ...fields }
    noteKeptSlice(moduleId, next, getState())
    dispatch(sliceRestored(moduleId, next))
  }
}

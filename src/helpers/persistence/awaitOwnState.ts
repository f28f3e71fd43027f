import { store } from '@/helpers/store/store'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { getSlice } from './getSlice'
import { keptSlices } from './keptSlices'
import { ownState } from './ownState'
import { readSlice, type SliceEntries } from './readSlice'
import { sliceRestored } from './restorable'

const secondsToWait = 30

/** What has changed since the slice was begun with nothing joins what the device has. */
const join = (id: string, begun: object, entries: SliceEntries) => {
  const current = getSlice(store.getState(), id)
  const before = new Map<string, unknown>(Object.entries(begun))
  const now = new Map<string, unknown>(Object.entries(current ?? {}))
  const names = [...new Set([...before.keys(), ...now.keys()])]
  const changed = names.filter(name => now.get(name) !== before.get(name))
  const added = Object.fromEntries(changed.map(name => [name, now.get(name)]))
  const kept = { ...readSlice(id, begun, entries) }
  return { ...kept, ...added, ...keptSlices.of(id).join?.(kept, added) }
}

/** Takes in what the storage tells of a slice whose page could not wait for it. */
export const awaitOwnState = (id: string, begun: object, answer: Promise<SliceEntries>) => {
  const takeIn = (entries?: SliceEntries) => {
    ownState.settle(id)
    const slice = entries ? join(id, begun, entries) : getSlice(store.getState(), id)
    store.dispatch(sliceRestored(id, slice))
  }
  ownState.await(id, forThisUser(withTimeLimit(secondsToWait, answer)).then(takeIn))
}

import { getMany } from 'idb-keyval'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { localState } from './localState'

const secondsToWait = 2

/** Entries of the local state, by their keys. What can't be read counts as not kept. */
export const readLocalState = async <Entries extends unknown[]>(
  ...keys: string[]
): Promise<Partial<Entries>> => {
  // Where the browser has no such store, the library throws instead of returning a promise.
  const read = async () => getMany(keys, localState)
  const entries = await withTimeLimit(secondsToWait, read())
  return (entries ?? []) as Partial<Entries>
}

import { getMany } from 'idb-keyval'
import { askStorage } from './askStorage'
import { localState } from './localState'

/** Entries of the local state, by their keys. What can't be read counts as not kept. */
export const readLocalState = async <Entries extends unknown[]>(
  ...keys: string[]
): Promise<Partial<Entries>> => {
  const entries = await askStorage(() => getMany(keys, localState))
  return (entries ?? []) as Partial<Entries>
}

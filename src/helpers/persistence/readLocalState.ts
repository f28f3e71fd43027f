import { getMany } from 'idb-keyval'
import { askStorage } from './askStorage'
import { localState } from './localState'

/** Entries of the local state, by their keys, however long that takes. */
export const readEntries = async <Entries extends unknown[]>(...keys: string[]) =>
  (await getMany(keys, localState)) as Entries

/** The same for who can't wait. What can't be read in time counts as not kept. */
export const readLocalState = async <Entries extends unknown[]>(
  ...keys: string[]
): Promise<Partial<Entries>> => {
  const entries = await askStorage(() => readEntries(...keys))
  return (entries ?? []) as Partial<Entries>
}

import { createStore } from 'idb-keyval'

/** What the device keeps between two visits. The page reads it, the worker writes it. */
export const localState = createStore('local_state', 'entries')

/** The state of a module, under its id. */
export interface ModuleEntry<Slice = Record<string, unknown>> {
  version: string
  /** The user name in lower case; null when the data belong to no user. */
  userId: string | null
  data: Slice
}

/** The data of an entry, where it has the current version and is this user's or nobody's. */
export const getOwnData = <Slice>(
  entry: ModuleEntry<Slice> | undefined,
  version?: string,
  userId?: string,
) =>
  entry?.version === version && (entry?.userId === null || entry?.userId === userId)
    ? entry?.data
    : undefined

/** An image of the back end, under "image_" and its id. */
export interface ImageEntry {
  timestamp: number
  src: string
}

import { createStore } from 'idb-keyval'

/** What the device keeps between two visits. The page reads it, the worker writes it. */
export const localState = createStore('local_state', 'entries')

/** The answers in a module's slice, under its id; what is the user's own, under `getOwnKey`. */
export interface ModuleEntry<Slice = Record<string, unknown>> {
  /** That of the answers; what is the user's own has none. */
  version: string
  /** The user name in lower case; null when the data belong to no user. */
  userId: string | null
  data: Slice
}

/** An image of the back end, under "image_" and its id. */
export interface ImageEntry {
  timestamp: number
  /** Who has seen it, as in a `ModuleEntry`. */
  userId?: string
  src: string
}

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

/** An image of the back end, under "image_" and its id. */
export interface ImageEntry {
  timestamp: number
  src: string
}

import type { ModuleEntry } from './localState'

/** What the page asks of the worker that keeps its state. */
export type PersistenceMessage =
  | { type: 'LOGGED_IN'; info: { userId: string } }
  | { type: 'LOGOUT' }
  /** Leaves what is the user's own: they may sign in again. */
  | { type: 'SESSION_ENDED' }
  | { type?: undefined; info: { key: string; val: unknown } }
  /** Holds only the fields that are to replace kept ones. */
  | { type: 'SLICE_CHANGED'; info: { key: string; val: ModuleEntry } }
  /** Wants to hear, on the port that comes with it, whether all that is the user's own is kept. */
  | { type: 'REPORT' }

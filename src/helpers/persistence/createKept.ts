import type { AppAction, PersistLocally } from '@/helpers/store/types'

/** Gives a module what it wraps around an action after which the device is to keep its slice. */
export const createKept =
  (persistLocally: PersistLocally) =>
  (action: AppAction): AppAction => ({ ...action, persistLocally })

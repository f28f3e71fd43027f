import type { LockAction, lockActions } from '../reducers/lockActions'

/** The calls that pages wait for. */
export type CoreLock = { [Type in LockAction]: keyof (typeof lockActions)[Type] }[LockAction]

/** Those in progress; an absent flag counts as false. */
export type CoreLocks = Partial<Record<CoreLock, boolean>>

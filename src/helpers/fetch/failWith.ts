import type { OtherHandler } from './types'

/** Takes every status that a call has no handler for: the call has failed, and the console says so. */
export const failWith =
  (message: string): OtherHandler<unknown> =>
  () =>
    console.error(message)

import type { RuntimeKey } from './types'

/** Lets `label` look up a text of the back end, which is shown as it is when no table has it. */
export const runtimeKey = (text: string) => text as RuntimeKey

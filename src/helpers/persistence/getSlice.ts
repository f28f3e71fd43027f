import { getOwn } from '@/helpers/records/getOwn'
import type { RootState } from '@/helpers/store/types'

/** The state of a module, if the store has it. */
export const getSlice = (state: RootState, moduleId: string) => {
  // Asked for every slice after every action: no copy.
  const slice = getOwn(state as object as Record<string, unknown>, moduleId)
  return slice instanceof Object ? slice : undefined
}

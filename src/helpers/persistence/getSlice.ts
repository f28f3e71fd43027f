import { getOwn } from '@/helpers/records/getOwn'
import type { RootState } from '@/helpers/store/types'

/** The state of a module, if the store has it. */
export const getSlice = (state: RootState, moduleId: string) => {
  const slice = getOwn<unknown>({ ...state }, moduleId)
  return slice instanceof Object ? slice : undefined
}

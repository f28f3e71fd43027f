import type { SliceReducer } from '@/helpers/store/types'

export interface SliceRestored {
  type: 'SLICE_RESTORED'
  slice: string
  state: unknown
}

export const sliceRestored = <Slice>(slice: string, state: Slice): SliceRestored => ({
  type: 'SLICE_RESTORED',
  slice,
  state,
})

/** Lets a slice take in what the device has kept of it. */
export const restorable =
  <Slice>(id: string, reducer: SliceReducer<Slice>): SliceReducer<Slice> =>
  (state, action) =>
    action.type === 'SLICE_RESTORED' && action.slice === id
      ? (action.state as Slice)
      : reducer(state, action)

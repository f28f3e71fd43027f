import type { AppAction, SliceReducer } from '@/helpers/store/types'

interface SliceRestored<Slice> extends AppAction {
  type: 'SLICE_RESTORED'
  slice: string
  state: Slice
}

export const sliceRestored = <Slice>(slice: string, state: Slice): SliceRestored<Slice> => ({
  type: 'SLICE_RESTORED',
  slice,
  state,
})

/** Lets a slice take in what the device has kept of it. */
export const restorable =
  <Slice>(id: string, reducer: SliceReducer<Slice>): SliceReducer<Slice> =>
  (state, action: AppAction | SliceRestored<Slice>) =>
    'slice' in action && action.slice === id ? action.state : reducer(state, action)

import { useSyncExternalStore } from 'react'
import type { RootState } from '@/helpers/store/types'
import { ownState } from './ownState'

/** Whether it is known yet what the user has done in a module. */
export const useOwnState = (id: keyof RootState) =>
  useSyncExternalStore(ownState.follow, () => ownState.isKnown(id))

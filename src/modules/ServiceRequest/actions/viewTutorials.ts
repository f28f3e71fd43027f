/*
 * Builds the action that reports the tutorials as viewed, stamped with the time of the call in
 * milliseconds.
 */
import type { AppAction } from '@/helpers/store/types'

export const viewTutorials = (): AppAction => ({
  type: 'VIEW_TUTORIALS',
  lastDisplayed: Date.now(),
})

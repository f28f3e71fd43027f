import type { SharedAction } from '@/helpers/store/sharedReducer'
import { persistLocallyShared } from '../config/persistence'

interface Choice {
  code: string
  /** False for a language that was guessed. */
  isUserSelected: boolean
}

export const applyLanguage = (choice: Choice): SharedAction => ({
  type: 'APPLY_LANGUAGE',
  ...choice,
  persistLocally: persistLocallyShared,
})

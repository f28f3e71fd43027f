import type { AppAction } from '@/helpers/store/types'
import { persistLocallyShared } from '../config/persistence'

interface Choice {
  code: string
  /** False for a language that was guessed. */
  isUserSelected: boolean
}

export const applyLanguage = (choice: Choice): AppAction => ({
  type: 'APPLY_LANGUAGE',
  ...choice,
  persistLocally: persistLocallyShared,
})

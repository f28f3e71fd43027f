import { keptShared } from './kept'

interface Choice {
  code: string
  /** False for a language that was guessed. */
  isUserSelected: boolean
}

export const applyLanguage = (choice: Choice) => keptShared({ type: 'APPLY_LANGUAGE', ...choice })

import { keptShared } from './kept'

/** For a language that somebody has chosen. */
export const applyLanguage = (code: string) =>
  keptShared({ type: 'APPLY_LANGUAGE', code, isUserSelected: true })

import type { AppAction } from '@/helpers/store/types'

/** For a language that somebody has chosen. */
export const applyLanguage = (code: string): AppAction => ({
  type: 'APPLY_LANGUAGE',
  code,
  isUserSelected: true,
})

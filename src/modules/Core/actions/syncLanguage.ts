import type { AsyncAction } from '@/helpers/store/types'
import { languages } from '../config/languages'
import type { PreferredLanguage } from '../types/UserContext'
import { saveLanguage } from './saveLanguage'

/** Tells the back end, which writes to its users as well, what language the app speaks. */
export const syncLanguage =
  (preferred: PreferredLanguage, currentLanguageCode?: string): AsyncAction<void> =>
  async dispatch => {
    const current = languages.find(({ code }) => code === currentLanguageCode)
    if (!current || current.backLanguageId === preferred.id) return
    await dispatch(saveLanguage({ preferredLanguageCode: current.code }))
  }

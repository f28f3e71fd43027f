import type { AsyncAction } from '@/helpers/store/types'
import { applyTheme } from '@/helpers/theme/applyTheme'
import { BUILD_DEFAULT_THEME } from '@/helpers/theme/buildDefaultTheme'
import type { ThemeReference } from '../types/UserContext'
import { getTheme } from './getTheme'

/** Gives the app the colours of the user's organisation; false when they could not be had. */
export const showTheme =
  (theme: ThemeReference | null): AsyncAction<boolean> =>
  async dispatch => {
    if (!theme) {
      applyTheme(BUILD_DEFAULT_THEME)
      return true
    }
    const { ok = false, responseData } = await dispatch(getTheme())
    if (ok) applyTheme(responseData?.settings)
    return ok
  }

import type { AsyncAction } from '@/helpers/store/types'
import { replaceTheme } from '@/helpers/theme/replaceTheme'
import type { ThemeReference } from '../types/UserContext'
import { getTheme } from './getTheme'

/** Gives the app the colours of the user's organisation; false when they could not be had. */
export const showTheme =
  (theme: ThemeReference | null): AsyncAction<boolean> =>
  async dispatch => {
    if (theme) {
      const { ok = false } = await dispatch(getTheme())
      return ok
    }
    replaceTheme()
    return true
  }

import type { AsyncAction } from '@/helpers/store/types'
import { replaceTheme } from '@/helpers/theme/replaceTheme'
import type { ThemeReference } from '../types/UserContext'
import { getTheme } from './getTheme'

/** Gives the app the colours of the user's organisation; false when they could not be had. */
export const showTheme =
  (theme: ThemeReference | null): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    const { ok = false } = theme ? await dispatch(getTheme()) : { ok: true }
    // Also after a failure: those of another organisation must go.
    replaceTheme(getState().Core.context.theme?.settings)
    return ok
  }

import { appHistory } from '@/helpers/navigation/appHistory'
import type { AsyncAction } from '@/helpers/store/types'
import { replaceTheme } from '@/helpers/theme/replaceTheme'
import { pagePaths } from '../config/pagePaths'
import type { ThemeReference } from '../types/UserContext'
import { getTheme } from './getTheme'

/** The login form keeps its colours while the next page comes. */
const untilNextPage = (show: () => void) => {
  const stop = appHistory.listen(() => {
    stop()
    show()
  })
}

/** Gives the app the colours of the user's organisation; false when they could not be had. */
export const showTheme =
  (theme: ThemeReference | null): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    const { ok = false } = theme ? await dispatch(getTheme()) : { ok: true }
    // Also after a failure: those of another organisation must go.
    const show = () => replaceTheme(getState().Core.context.theme?.settings)
    if (appHistory.location.pathname === pagePaths.Login) untilNextPage(show)
    else show()
    return ok
  }

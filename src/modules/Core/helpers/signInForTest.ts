/*
 * Brings a test from empty storage to a signed-in user. The order counts: what an earlier test has
 * left is cleared first, then the Core functions are provided and the store is set up, and only
 * then are tokens saved and the login dispatched, so that the action reaches the new store.
 */
import { AppCache } from '@/helpers/cache/AppCache'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { loadTexts } from '@/helpers/languages/texts'
import { configureStore, store } from '@/helpers/store/store'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import { logout } from '../actions/logout'
import { refreshAccessToken } from '../actions/refreshAccessToken'
import { coreReducer } from '../reducers/coreReducer'

/** For tests: the texts, and a new store, in which somebody has just signed in. */
export const signInForTest = async () => {
  localStorage.clear()
  await Promise.all([AppCache.flush(), loadTexts('en-US')])
  provideFakeCore({ coreReducer, refreshAccessToken, logout })
  configureStore()
  saveTokens({ access_token: fakeToken(3600), refresh_token: 'renew-me' })
  store.dispatch({ type: 'LOGGED_IN', username: 'ada@site.example' })
}

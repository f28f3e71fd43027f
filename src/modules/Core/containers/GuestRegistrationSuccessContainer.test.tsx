/*
 * Checks where 'Continue' leads after a registration: back to the page the user came from, or to
 * the home page for somebody who is still a guest.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import GuestRegistrationSuccessContainer from './GuestRegistrationSuccessContainer'

// Each row has the words for the title, `isGuest` and the expected path; the origin is '/stamps'
// in both, so only `isGuest` makes the difference.
test.for([
  ['with the new account', false, '/stamps'],
  ['as a guest, as long as the account is not activated', true, '/home'],
] as const)('who has registered goes on %s', async ([, isGuest, path]) => {
  await signInForTest()
  // Sets the guest flag after the sign-in, so that the row's value is the one the page reads.
  store.dispatch({ type: 'LOGGED_IN', isGuest })
  appHistory.replace('/guest/registration-success', { from: { pathname: '/stamps' } })
  await renderWithStore(<GuestRegistrationSuccessContainer />)
  await page.getByRole('button', { name: 'Continue' }).click()
  expect(appHistory.location.pathname).toBe(path)
})

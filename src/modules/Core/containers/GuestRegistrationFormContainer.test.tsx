/*
 * Covers the ways out of the guest registration form: a new account, a refusal and a login with an
 * existing account. Each test starts as a guest who came from a page with a query, and fakes the
 * back end's answers to the conversion and the login.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { signInForTest } from '../helpers/signInForTest'
import GuestRegistrationFormContainer from './GuestRegistrationFormContainer'

const conversion = 'POST /v2/user/guesttoregisteruser'
const login = 'POST /v2/oauth/token'
/**
 * Has a query string so that the tests notice if only the path survives the detour.
 */
const origin = { from: { pathname: '/stamps', search: '?card=7' } }

beforeEach(async () => {
  await signInForTest()
  // Has to come after the sign-in and before rendering: for a user who is no guest the container
  // redirects at once.
  store.dispatch({ type: 'LOGGED_IN', username: 'guest_user', isGuest: true })
  appHistory.replace('/guest/register', origin)
})

const open = async (answers: Record<string, () => Response>) => {
  fakeBackEnd(answers)
  return renderWithStore(<GuestRegistrationFormContainer />)
}
/**
 * Exact, as a name given as a string would otherwise also match a part of a longer one.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })
const field = (name: string | RegExp) => page.getByRole('textbox', { name })

const register = async () => {
  await field('Email address').fill('gus@site.example')
  await field('First Name').fill('Gus')
  await field('Last Name').fill('Holm')
  // Anchored at the start, so that 'Confirm password' is not matched too.
  await field(/^Password/).fill('Secret1!')
  await field('Confirm password').fill('Secret1!')
  await button('Sign up').click()
}

test('a new account is there even when the login with it fails', async () => {
  // The conversion succeeds and only the login after it fails; the success page must still open,
  // with the origin in its state.
  await open({ [conversion]: status(202), [login]: status(503) })
  await register()
  await vi.waitFor(() =>
    expect(appHistory.location).toMatchObject({
      pathname: '/guest/registration-success',
      state: origin,
    }),
  )
})

test('a refusal is told in the words of the back end, as long as the page is open', async () => {
  const { unmount } = await open({
    [conversion]: () => Response.json({ Message: 'Taken' }, { status: 400 }),
  })
  await register()
  await expect.element(page.getByRole('alert')).toHaveTextContent('Taken')
  // What was typed has to survive the refusal.
  await expect.element(field('First Name')).toHaveValue('Gus')
  await unmount()
  // Unmounting clears the stored refusal, so it does not turn up on a later visit.
  expect(store.getState().Core.errors).toEqual({})
})

test('who has an account logs in with what is typed already, and returns', async () => {
  // Kept in a variable because the login's answer is exchanged later in the test.
  const answers = { [login]: status(400) }
  await open(answers)
  await expect.element(page.getByRole('heading', { name: /to earn points$/ })).toBeVisible()
  await field('Email address').fill('ada@site.example')
  await field(/^Password/).fill('Welcome-1')
  // The address and password are typed before this click, so the login has to take them over. The
  // second click goes to the last button of that name, which sends them.
  await button('Login').click()
  await button('Login').last().click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('These credentials do not match')
  // Changes the table that the faked back end already uses, so the same form succeeds on its next
  // try.
  answers[login] = json({ access_token: fakeToken(3600) })
  await button('Login').last().click()
  await vi.waitFor(() =>
    expect(appHistory.location).toMatchObject({ pathname: '/stamps', search: '?card=7' }),
  )
})

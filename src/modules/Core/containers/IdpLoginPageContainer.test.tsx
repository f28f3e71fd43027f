/*
 * Renders the page where a single sign-on arrives, against a faked back end, and checks where the
 * history ends up. Both tests begin at the same address; they differ in the username that
 * expectedReturn has remembered, and that decides whether a token is asked for at all.
 */
import { StrictMode } from 'react'
import { beforeEach, expect, test, vi } from 'vitest'
import { fakeBackEnd, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { signInForTest } from '../helpers/signInForTest'
import { expectedReturn } from '../helpers/singleSignOn/expectedReturn'
import IdpLoginPageContainer from './IdpLoginPageContainer'

beforeEach(async () => {
  await signInForTest()
  appHistory.replace('/access/idp?username=user%2Bx%40site.example&geocode=EU')
})

/**
 * StrictMode runs effects twice in development, so a sign-in without a guard would show up as two
 * calls.
 */
const open = () =>
  renderWithStore(
    <StrictMode>
      <IdpLoginPageContainer />
    </StrictMode>,
  )

test('a sign-in that the back end does not confirm begins anew, on the way to the same page', async () => {
  const calls = fakeBackEnd({ 'POST /v2/identity/token': status(503) })
  expectedReturn.remember('user+x@site.example')
  sessionStorage.setItem('returnUrl', '/order?table=7')
  await open()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/access/login'))
  expect(appHistory.location.state).toMatchObject({
    from: { pathname: '/order?table=7' },
    notification: { children: 'Something went wrong' },
  })
  expect(localStorage.getItem('userEmail')).toBe('user+x@site.example')
  expect(calls.map(({ body }) => body)).toEqual([{ type: 'SAML', username: 'user+x@site.example' }])
})

test('nobody is signed in who has not set out from here', async () => {
  const calls = fakeBackEnd({})
  // Another name than the one in the address, so the sign-in stops before any request.
  expectedReturn.remember('ada@site.example')
  await open()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/access/login'))
  expect(calls).toEqual([])
})

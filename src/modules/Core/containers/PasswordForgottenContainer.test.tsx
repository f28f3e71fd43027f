/*
 * Checks that a slow answer to the reset mail does not move somebody who has meanwhile left the
 * form. The answer is held back until the user is on the login page, and then released.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd, holdAnswer } from '@/helpers/fetch/fakeBackEnd'
import { runningCalls } from '@/helpers/fetch/runningCalls'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { signOutForTest } from '../helpers/signOutForTest'
import PasswordForgottenContainer from './PasswordForgottenContainer'

beforeEach(signOutForTest)

test('who has gone back to the login is not led away from it when the mail is sent', async () => {
  const held = holdAnswer()
  fakeBackEnd({ 'POST /accounts/v1/account/password/send-reset-email': held.answer })
  appHistory.replace('/access/password_forgotten')
  await renderWithStore(<PasswordForgottenContainer />)
  await page.getByLabelText('Email').fill('ada@site.example')
  await page.getByRole('button', { name: 'Continue' }).click()
  // The call has to be under way before the page changes, or the test would not cover a late
  // answer.
  await vi.waitFor(() => expect(runningCalls.areAny()).toBe(true))
  appHistory.push('/access/login')
  held.send(new Response(null, { status: 202 }))
  await vi.waitFor(() => expect(runningCalls.areAny()).toBe(false))
  // The enabled button shows that the form has finished with the answer. Checking the path earlier
  // could pass before a wrong redirect happens.
  await vi.waitFor(() =>
    expect(page.getByRole('button', { name: 'Continue' }).element()).toBeEnabled(),
  )
  expect(appHistory.location.pathname).toBe('/access/login')
})

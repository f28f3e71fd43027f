/*
 * Checks the page that follows a reset mail, where the mail can be sent again. `open` renders it
 * and clicks the button at once, so the back end and the stored address have to be prepared
 * before.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import ResetEmailSentContainer from './ResetEmailSentContainer'

beforeEach(async () => {
  await signInForTest()
  appHistory.replace('/access/password_forgotten/email_sent')
})

const open = async () => {
  await renderWithStore(<ResetEmailSentContainer />)
  await page.getByRole('button', { name: 'Resend email' }).click()
}

// Success is announced with the role `status` and failure with `alert`, so the role is tested
// along with the text.
test.for([
  { outcome: 'sent', code: 202, role: 'status', message: 'We have sent a new email.' },
  { outcome: 'not sent', code: 503, role: 'alert', message: 'Something happened.' },
])('tells that a new mail was $outcome', async ({ code, role, message }) => {
  const calls = fakeBackEnd({ 'POST /accounts/v1/account/password/send-reset-email': status(code) })
  // Puts the address in the store, from where the container takes it for the new mail.
  store.dispatch({ type: 'SEND_FORGOTTEN_EMAIL_SUCCESS', email: 'ada@site.example' })
  await open()
  await expect.element(page.getByRole(role)).toHaveTextContent(message)
  expect(calls[0]?.body).toEqual({ email: 'ada@site.example', code: 'Pirex' })
})

test('asks for the address again once it is forgotten', async () => {
  // No address is stored in this test, so the same click leads back to the form that asks for it.
  await open()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/access/password_forgotten'))
})

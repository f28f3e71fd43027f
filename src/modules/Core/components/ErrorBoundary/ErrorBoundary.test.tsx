/*
 * Breaks a page on purpose and checks what ErrorBoundary reports, shows and does next. The page
 * throws as long as the shared failure is set, so a test can mend it by clearing the variable.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { speakForTest } from '@/helpers/languages/speakForTest'
import { loadTexts } from '@/helpers/languages/texts'
import { appHistory } from '@/helpers/navigation/appHistory'
import { telemetry } from '@/helpers/telemetry/telemetry'
import { ErrorBoundary } from './ErrorBoundary'

/**
 * Shared by the tests and changed by them: the first one ends with it cleared, so the second has
 * to set it again.
 */
let failure: Error | undefined = new TypeError('no menu')
const Page = () => {
  if (failure) throw failure
  return 'All is well'
}

test('a page that breaks is reported, and leads to the login page after a logout', async () => {
  // React writes caught errors to the console as well, which would clutter the output of a passing
  // test.
  vi.spyOn(console, 'error').mockReturnValue()
  const report = vi.spyOn(telemetry, 'trackException').mockReturnValue()
  // Mends the page during the logout. When the boundary then renders its children again, they no
  // longer throw.
  const logout = vi.fn(async () => {
    failure = undefined
  })

  const page = await render(
    <ErrorBoundary logout={logout}>
      <Page />
    </ErrorBoundary>,
  )
  // The id sent to telemetry is compared with the one on the screen below, so that a user's
  // message can be matched to its report.
  const [exception, properties] = report.mock.calls[0] ?? []
  expect(exception).toMatchObject({ exception: failure, severityLevel: 3 })
  await expect.element(page.getByRole('alert')).toHaveTextContent('TypeError: no menu')
  await expect
    .element(page.getByRole('alert'))
    .toHaveTextContent(`Error ID: ${properties?.error_id}`)

  await page.getByRole('button', { name: 'Back to login' }).click()
  await expect.element(page.getByText('All is well')).toBeVisible()
  expect(logout).toHaveBeenCalledOnce()
  expect(appHistory.location.pathname).toBe('/access/login')
})

test('the report speaks the language of the user when its texts are there', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  vi.spyOn(telemetry, 'trackException').mockReturnValue()
  // Language and texts must be in place before rendering, because the report makes its labels once
  // and doesn't wait for any.
  speakForTest('de-DE')
  await loadTexts('de-DE')
  failure = new TypeError('no menu')
  const page = await render(
    <ErrorBoundary logout={vi.fn()}>
      <Page />
    </ErrorBoundary>,
  )
  await expect.element(page.getByRole('button', { name: 'Erneut versuchen' })).toBeVisible()
})

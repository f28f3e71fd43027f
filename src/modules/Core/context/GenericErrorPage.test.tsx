/*
 * Opens the error page with codes, a handed-over state or neither, and checks which text wins and
 * that the button leads home. A second test covers the text shown offline.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { SampleStore } from '@/components/gallery/SampleStore'
import { loadTexts } from '@/helpers/languages/texts'
import { appHistory } from '@/helpers/navigation/appHistory'
import { GenericErrorPage } from './GenericErrorPage'

const open = async (errors: string[] = [], state?: object) => {
  await loadTexts('en-US')
  // The page takes its state from the browser history, so this has to come before rendering.
  appHistory.push('/error', state)
  await render(
    <SampleStore>
      <GenericErrorPage errors={errors} />
    </SampleStore>,
  )
}

// The rows go down in precedence: a code beats the handed-over `errorBody`, which beats the
// general text.
test.for<[errors: string[], state: object | undefined, text: string]>([
  [['INDEX_DB_SUPPORT'], { errorBody: 'No such service' }, 'in incognito mode'],
  [[], { errorBody: 'No such service' }, 'No such service'],
  [[], undefined, 'Please try again later'],
])('codes %j, handed over %j: says "%s"', async ([errors, state, text]) => {
  await open(errors, state)
  await expect.element(page.getByText(text)).toBeVisible()
  await page.getByRole('button', { name: 'Go to home' }).click()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/'))
})

test('without a network, nobody is sent to the support', async () => {
  // `onLine` is read-only, so its getter is replaced, and restored at the end.
  const network = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  await open()
  await expect.element(page.getByText('No internet connection')).toBeVisible()
  network.mockRestore()
})

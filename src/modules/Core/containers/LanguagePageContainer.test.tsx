/*
 * Chooses a language whose texts fail to load once, and then applies it again. The toast container
 * is rendered beside the page because the failure is told there and not within the page itself.
 */
import loaders from 'virtual:texts'
import { ToastContainer } from 'react-toastify'
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import { LanguagePageContainer } from './LanguagePageContainer'

test('says that a language could not be had, and stays to have it chosen again', async () => {
  await signInForTest()
  fakeBackEnd({})
  appHistory.replace('/account/language')
  await renderWithStore(
    <>
      <ToastContainer />
      <LanguagePageContainer />
    </>,
  )
  await page.getByLabelText('My language').selectOptions('Svenska')
  vi.spyOn(console, 'error').mockReturnValue()
  // Just the next call is rejected; the one after it reaches the real loader, which lets the
  // second click succeed.
  vi.spyOn(loaders['sv-SE'] ?? loaders['en-US'], 'first').mockRejectedValueOnce(
    new Error('offline'),
  )
  await page.getByRole('button', { name: 'Apply' }).click()
  await expect.element(page.getByText('Something went wrong')).toBeVisible()
  // The texts are loaded before the language is applied, so a failed load leaves the store at
  // en-US.
  expect(store.getState().Shared.language.currentLanguageCode).toBe('en-US')

  await page.getByRole('button', { name: 'Apply' }).click()
  // Loading takes a while after the click, hence the polling; the language is already in the store
  // when the path changes.
  await expect.poll(() => appHistory.location.pathname).toBe('/account')
  expect(store.getState().Shared.language.currentLanguageCode).toBe('sv-SE')
})

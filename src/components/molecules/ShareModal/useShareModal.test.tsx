/*
 * Tests sharing from the page's button onward: through the device's own sheet where there is one,
 * otherwise through the dialog with its mail and copy buttons. The device is swapped per test, and
 * labels return their keys, so the texts looked for are the keys themselves.
 */
import { ToastContainer } from 'react-toastify'
import { afterEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { device, provideDevice } from '@/helpers/device/device'
import { useShareModal } from './useShareModal'

const browser = device
// Puts the real device back, so that the fake phone does not leak into the following tests.
afterEach(() => provideDevice(browser))

const Page = () => {
  const { triggerShareModal, shareOptionsModal } = useShareModal({ label: key => key })
  return (
    <>
      <ToastContainer />
      <button type="button" onClick={() => triggerShareModal('Tea & cake #1', '/events/1')}>
        Share
      </button>
      {shareOptionsModal}
    </>
  )
}

const share = async () => {
  await render(<Page />)
  await page.getByRole('button', { name: 'Share' }).click()
}

test('a phone shares by its own sheet, at once with the title of this thing', async () => {
  // Rejects as if the user had closed the sheet; the hook has to swallow this, or it would surface
  // as an unhandled rejection.
  const sheet = vi.fn().mockRejectedValue(new Error('given up'))
  provideDevice({ ...browser, platform: 'ios', share: sheet })
  await share()
  expect(sheet).toHaveBeenCalledWith({
    title: 'Tea & cake #1',
    url: 'https://app.example/events/1',
  })
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
})

test('a browser offers a mail with the whole title', async () => {
  // Listens before the click, since the navigation starts with it.
  const start = new Promise<string>(resolve => {
    window.navigation.addEventListener('navigate', event => {
      if (!event.destination.url.startsWith('mailto:')) return
      // Keeps the browser from handing the address to a mail program.
      event.preventDefault()
      resolve(event.destination.url)
    })
  })
  await share()
  await page.getByRole('button', { name: 'Ref:Send by Email' }).click()
  const mail = new URL(await start)
  // The title holds `&` and `#`, which would split the query or cut it off if they were not
  // encoded.
  expect(Object.fromEntries(mail.searchParams)).toEqual({
    subject: 'Tea & cake #1',
    body: `${window.location.origin}/events/1`,
  })
})

test.each([
  ['is copied', () => Promise.resolve(), 'Ref: Link is copied'],
  ['cannot be copied', () => Promise.reject(new Error('denied')), "Ref: can't copy url"],
])('a link that %s is reported, and the dialog closes', async (_, writeText, notice) => {
  // Replaces the real clipboard, so both outcomes can be had without a permission.
  const write = vi.spyOn(navigator.clipboard, 'writeText').mockImplementation(writeText)
  await share()
  await page.getByRole('button', { name: 'Ref:Copy the link' }).click()
  expect(write).toHaveBeenCalledWith(`${window.location.origin}/events/1`)
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument()
  await expect.element(page.getByText(notice)).toBeVisible()
})

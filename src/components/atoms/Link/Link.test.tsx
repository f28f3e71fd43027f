/*
 * Checks in a browser that one component sends three kinds of address three different ways.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { appHistory } from '@/helpers/navigation/appHistory'
import { Link } from './Link'

test('an outside address opens beside the app, a path in it, and a mail link by itself', async () => {
  // Stands in for the real call, so that no window opens during the test.
  const open = vi.spyOn(window, 'open').mockReturnValue(null)
  await render(
    <>
      <Link to="HTTPS://outside.example/menu">Outside</Link>
      <Link to="/events">Events</Link>
      <Link to="mailto:desk@site.example">Mail</Link>
    </>,
  )
  await page.getByText('Outside').click()
  // The upper-case scheme still counts as outside, and the address is passed on unchanged.
  expect(open).toHaveBeenCalledWith('HTTPS://outside.example/menu', '_blank', 'noopener')
  await page.getByText('Events').click()
  expect(appHistory.location.pathname).toBe('/events')
  // Not clicked, just read: following it would leave the browser.
  await expect.element(page.getByText('Mail')).toHaveAttribute('href', 'mailto:desk@site.example')
})

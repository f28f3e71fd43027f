/*
 * Checks where links lead: into the history of the app, to the view that the device opens, or
 * nowhere. Spies stand in for both ways, so no test leaves its page. The mail link is read back
 * with `URL`, as another program would read it.
 */
import { expect, test, vi } from 'vitest'
import { device } from '@/helpers/device/device'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getMailLink } from './getMailLink'
import { isAppPath } from './isAppPath'
import { navigateTo } from './navigateTo'
import { openExternalUrl } from './openExternalUrl'

const spy = () => ({
  open: vi.spyOn(device, 'openSystemView').mockResolvedValue(),
  push: vi.spyOn(appHistory, 'push').mockReturnValue(),
})

// A path of the app is pushed even when the click was prevented. "//other.example" is no such
// path, and has no "https:" either, so nothing opens.
test.each([
  ['HTTPS://menu.example/today', false, { open: 1, push: 0 }],
  ['https://menu.example/today', true, { open: 0, push: 0 }],
  ['/events', true, { open: 0, push: 1 }],
  ['//other.example', false, { open: 0, push: 0 }],
])('a click on %s, prevented: %s', (link, defaultPrevented, calls) => {
  const { open, push } = spy()
  vi.spyOn(console, 'warn').mockReturnValue()
  navigateTo({ defaultPrevented }, link)
  // `navigateTo` doesn't wait for the opening, but the view is called before the first pause, so
  // the call is already counted.
  expect(open).toHaveBeenCalledTimes(calls.open)
  expect(push).toHaveBeenCalledTimes(calls.push)
  if (calls.open) expect(open).toHaveBeenCalledWith(link, '_blank', '#283897')
})

test('an address that could run a script is not opened', async () => {
  const { open } = spy()
  vi.spyOn(console, 'warn').mockReturnValue()
  await openExternalUrl('javascript:alert(1)')
  expect(open).not.toHaveBeenCalled()
})

test.each([
  ['/events/1?day=2', true],
  ['/', true],
  ['//other.example', false],
  ['/\t/other.example', false],
  ['/\\other.example', false],
  ['https://other.example', false],
  ['events', false],
  [undefined, false],
])('%j is a path of the app: %s', (path, expected) => {
  expect(isAppPath(path)).toBe(expected)
})

test('a mail link carries its texts encoded', () => {
  const link = new URL(
    getMailLink('a&b@site.example', { subject: 'Tea & cake', body: 'https://x/?a=1&b' }),
  )
  // The "&" stays encoded, and only the "@" is put back.
  expect(link.pathname).toBe('a%26b@site.example')
  expect(Object.fromEntries(link.searchParams)).toEqual({
    subject: 'Tea & cake',
    body: 'https://x/?a=1&b',
  })
})

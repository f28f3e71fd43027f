/*
 * Runs the app's history against the real history of the browser, in which a move back ends later
 * than the call that starts it. So the tests wait or poll after each such move, but can check a
 * push or a replacement at once.
 */
import { expect, test, vi } from 'vitest'
import { appHistory } from './appHistory'

test('tells its listeners of every change of the page, with what was handed over', async () => {
  const listener = vi.fn()
  const stop = appHistory.listen(listener)
  appHistory.push('/sites?from=card', { chosen: 1 })
  expect(listener).toHaveBeenLastCalledWith(
    expect.objectContaining({
      pathname: '/sites',
      search: '?from=card',
      state: expect.objectContaining({ chosen: 1 }),
    }),
  )
  window.location.hash = 'map'
  // The browser tells of a new hash with a "popstate" that comes later, so the second call has to
  // be waited for.
  await vi.waitFor(() => expect(listener).toHaveBeenCalledTimes(2))
  stop()
  appHistory.replace('/home')
  expect(listener).toHaveBeenCalledTimes(2)
  expect(appHistory.location.pathname).toBe('/home')
  expect(appHistory.location.state).not.toHaveProperty('chosen')
})

test('the pages of a finished task give way to its end, and none of them is passed in sight', async () => {
  for (const path of ['/home', '/task/1', '/task/2', '/task/end']) appHistory.push(path)
  const shown = new Promise(resolve => {
    const show = () => resolve(appHistory.location.pathname)
    window.addEventListener('popstate', show, { once: true })
  })
  // The paths before are "/task/2", "/task/1" and "/home": the first one not below "/task" has
  // index 2, so it goes back two entries, to "/task/1", and replaces that.
  appHistory.replaceBelow('/task', '/task/end')
  expect(await shown).toBe('/task/end')
  appHistory.goBack()
  await expect.poll(() => appHistory.location.pathname).toBe('/home')
})

test('who returns to a page meets it once on the way back', async () => {
  appHistory.push('/faq')
  appHistory.push('/home')
  appHistory.push('/failed')
  const { length } = window.history
  appHistory.returnTo('/home')
  await expect.poll(() => appHistory.location.pathname).toBe('/home')
  appHistory.returnTo('/sites')
  expect(appHistory.location.pathname).toBe('/sites')
  expect(window.history).toHaveLength(length)
  appHistory.goBack()
  await expect.poll(() => appHistory.location.pathname).toBe('/faq')
})

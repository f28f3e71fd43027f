/*
 * Counts how often the hook reads the user context from a fake back end, and checks that the site
 * in the answer reaches the store. The steps build on each other: the start makes one read, coming
 * back after a long pause the second, and word from another window the third.
 */
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { expect, test, vi } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { fakeBackEnd } from '@/helpers/fetch/fakeBackEnd'
import { runningCalls } from '@/helpers/fetch/runningCalls'
import { store } from '@/helpers/store/store'
import { signInForTest } from '../helpers/signInForTest'
import { userContext } from '../mockResponse/userContext'
import { useSiteElsewhere } from './useSiteElsewhere'

const getContext = 'GET /v2/user/context'

test('asks where the user is at the start, after a while out of sight, and when a window says so', async () => {
  await signInForTest()
  // The fake back end looks at this variable on each call, so assigning it later moves the user to
  // another site.
  let site = { id: 'campus', name: 'Campus' }
  const sent = fakeBackEnd({ [getContext]: () => Response.json({ ...userContext, site }) })
  const expectReads = (count: number) =>
    expect.poll(() => sent.filter(({ name }) => name === getContext)).toHaveLength(count)
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  // Just the clock is faked. Real timers go on running, as `expect.poll` needs them.
  vi.useFakeTimers({ toFake: ['Date'] })
  await renderHook(() => useSiteElsewhere('ada', 'campus'), { wrapper })
  await expectReads(1)
  await expect.poll(() => store.getState().Core.context.site).not.toBeNull()

  const comeBack = () => document.dispatchEvent(new Event('visibilitychange'))
  // This return follows the first read at once and must not cause another; the one six minutes
  // later exceeds the five that a read is trusted for.
  comeBack()
  vi.advanceTimersByTime(6 * 60_000)
  comeBack()
  await expectReads(2)
  await expect.poll(runningCalls.areAny).toBe(false)

  site = { id: 'camp', name: 'Camp' }
  // 'campus' is the current site, so that event changes nothing. 'camp' differs and causes one
  // read, after which the sites agree: three reads in all.
  for (const newValue of ['campus', 'camp']) {
    window.dispatchEvent(new StorageEvent('storage', { key: 'activeSite', newValue }))
  }
  await expect.poll(() => store.getState().Core.context.site).toEqual(site)
  await expectReads(3)
})

/*
 * Sends messages to the checker's listener, which the import registers on the window, and counts
 * its answers through a spy on postMessage. Time is faked, so days and minutes pass at once.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import './checkLegalDocs'

const minute = 60_000
const day = 24 * 60 * minute
const ago = (milliseconds: number) => new Date(Date.now() - milliseconds)

const schedule = (legalDocsLastCheck?: Date) =>
  dispatchEvent(
    new MessageEvent('message', { data: { legalDocsLastCheck, scheduledAt: new Date() } }),
  )

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] })
  vi.spyOn(window, 'postMessage').mockReturnValue()
})

test('documents that nobody has read yet, or not for a day, are due at once', () => {
  schedule()
  // One millisecond more than a day, because exactly a day is not enough.
  schedule(ago(day + 1))
  expect(postMessage).toHaveBeenCalledTimes(2)
})

test('documents are due once, at the first look after a day', () => {
  schedule(ago(day - minute / 2))
  expect(postMessage).not.toHaveBeenCalled()
  // Due at the look after one minute, half a minute past the day. No timer follows, so the other
  // nine minutes add nothing.
  vi.advanceTimersByTime(10 * minute)
  expect(postMessage).toHaveBeenCalledTimes(1)
})

test('a later schedule takes the place of an earlier one', () => {
  schedule(ago(day - 2 * minute))
  // The second schedule needs a later time, as an equal one would not stop the first.
  vi.advanceTimersByTime(1000)
  schedule(ago(0))
  vi.advanceTimersByTime(10 * minute)
  expect(postMessage).not.toHaveBeenCalled()
})

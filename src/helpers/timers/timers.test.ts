/*
 * Tests two timers on fake time: Scheduler, which sits in the shared schedulers table, and
 * RetryTask, which keeps its state to itself. Two helpers start them with mocks that count the
 * calls. The table outlives a test, so it is emptied after each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { schedulers } from '@/helpers/store/schedulers'
import { RetryTask } from './RetryTask'
import { Scheduler } from './Scheduler'

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'debug').mockReturnValue()
})
afterEach(() => {
  schedulers.clear()
})

const schedule = (times?: { startDelay?: number; interval?: number; maxIterations?: number }) => {
  const dispatchAction = vi.fn()
  const scheduler = new Scheduler({
    id: 'requests',
    dispatchAction,
    shouldClear: () => false,
    ...times,
  })
  scheduler.apply()
  return { scheduler, dispatchAction }
}

test('a scheduler dispatches at its times and leaves the table one interval later', () => {
  const { dispatchAction } = schedule({ startDelay: 15, interval: 60, maxIterations: 10 })
  vi.advanceTimersByTime(14_999)
  expect(dispatchAction).not.toHaveBeenCalled()
  // The tenth dispatch falls at 15 + 9 * 60 = 555 seconds, which is 14,999 + 540,001 milliseconds.
  vi.advanceTimersByTime(540_001)
  expect(dispatchAction).toHaveBeenCalledTimes(10)
  vi.advanceTimersByTime(59_999)
  expect(schedulers.size).toBe(1)
  vi.advanceTimersByTime(1)
  expect(schedulers.size).toBe(0)
  expect(vi.getTimerCount()).toBe(0)
})

test('a cleared scheduler stops, whether it has begun or not, and stays in the table', () => {
  const waiting = schedule({ startDelay: 1, maxIterations: 1 })
  // Both have the same id, so this one takes the place of the first in the table.
  const running = schedule({ interval: 1, maxIterations: 5 })
  vi.advanceTimersByTime(500)
  waiting.scheduler.clear()
  running.scheduler.clear()
  vi.advanceTimersByTime(10_000)
  expect(waiting.dispatchAction).not.toHaveBeenCalled()
  // Without a start delay the first dispatch comes at once, before the clear at 500 milliseconds.
  expect(running.dispatchAction).toHaveBeenCalledTimes(1)
  expect(schedulers.get('requests')).toBe(running.scheduler)
})

const retry = (answers: boolean[], maxIterations?: number) => {
  // Once the answers run out, shift gives undefined, which counts as a failed attempt.
  const options = {
    task: vi.fn(async () => answers.shift()),
    onSuccess: vi.fn(),
    onFail: vi.fn(),
  }
  new RetryTask({ ...options, interval: 1, maxIterations }).apply()
  return options
}

test('a task is tried until it succeeds', async () => {
  const { task, onSuccess, onFail } = retry([false, true, true])
  await vi.advanceTimersByTimeAsync(60_000)
  expect(task).toHaveBeenCalledTimes(2)
  expect(onSuccess).toHaveBeenCalledTimes(1)
  expect(onFail).not.toHaveBeenCalled()
})

test.each([0, 10])('a task that may be tried %i times has then failed', async attempts => {
  const { task, onFail } = retry([], attempts)
  // Ten attempts start at 0 to 9 seconds; the timer at 10 finds none left and calls onFail.
  await vi.advanceTimersByTimeAsync(attempts * 1000)
  expect(onFail).toHaveBeenCalledTimes(1)
  expect(task).toHaveBeenCalledTimes(attempts)
})

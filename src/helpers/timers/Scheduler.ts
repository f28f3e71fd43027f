/*
 * Runs an action on a timer and lists itself in the shared schedulers table, where the store's
 * middleware asks shouldClear at each app action and may call clear. Once the iterations are used
 * up, the next tick takes it out of the table.
 */
import { type ClearableTimer, schedulers } from '@/helpers/store/schedulers'

interface SchedulerOptions extends Pick<ClearableTimer, 'shouldClear'> {
  id: string
  dispatchAction: () => unknown
  /** In seconds. */
  startDelay?: number
  /** In seconds; without one the action is dispatched once. */
  interval?: number
  maxIterations?: number
}

/** Dispatches an action again and again, until the store sees one that ends it. */
export class Scheduler implements ClearableTimer {
  readonly shouldClear: ClearableTimer['shouldClear']
  private readonly options: SchedulerOptions
  private remainingIterations: number
  private timer?: ReturnType<typeof setTimeout>

  constructor(options: SchedulerOptions) {
    this.options = options
    this.shouldClear = options.shouldClear
    this.remainingIterations = options.maxIterations ?? 0
  }

  apply() {
    const { id, startDelay = 0, interval } = this.options
    this.timer = setTimeout(() => {
      // The interval replaces the timeout in the timer field before the first tick, so that a
      // clear from within that tick stops it.
      if (interval) this.timer = setInterval(this.tick, interval * 1000)
      this.tick()
    }, startDelay * 1000)
    schedulers.set(id, this)
  }

  clear() {
    clearTimeout(this.timer)
  }

  private tick = () => {
    console.debug('timeoutFunc')
    if (this.remainingIterations > 0) {
      this.remainingIterations -= 1
      this.options.dispatchAction()
      return
    }
    this.clear()
    schedulers.delete(this.options.id)
  }
}

interface RetryTaskOptions {
  /** One attempt; any truthy answer means that it succeeded. */
  task: () => Promise<unknown>
  startDelaySeconds?: number
  /** In seconds, between the end of one attempt and the next. */
  interval: number
  /** Without it, attempts go on until one succeeds. */
  maxIterations?: number
  onSuccess?: () => void
  onFail?: () => void
}

/** Tries something until it succeeds or the attempts are used up. */
export class RetryTask {
  private readonly options: RetryTaskOptions
  private remainingIterations: number
  private timer?: ReturnType<typeof setTimeout>

  constructor(options: RetryTaskOptions) {
    this.options = options
    this.remainingIterations = options.maxIterations ?? Number.POSITIVE_INFINITY
  }

  apply() {
    this.arm(this.options.startDelaySeconds ?? 0)
  }

  /** Cancels the next attempt; one that is running goes on. */
  clear() {
    clearTimeout(this.timer)
  }

  private arm(seconds: number) {
    this.timer = setTimeout(this.attempt, seconds * 1000)
  }

  private attempt = async () => {
    const { task, interval, onSuccess, onFail } = this.options
    if (this.remainingIterations === 0) return onFail?.()
    this.remainingIterations -= 1
    if (await task()) return onSuccess?.()
    this.arm(interval)
  }
}

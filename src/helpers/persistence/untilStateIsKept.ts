import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { askWorker } from './askWorker'

const secondsToWait = 2

/**
 * For what the next visit must know whatever happens to this one: ends when the device has kept all
 * that it was given before. One that keeps nothing holds nobody up for long.
 */
export const untilStateIsKept = () => {
  const { port1, port2 } = new MessageChannel()
  const report = new Promise(resolve => {
    port1.onmessage = resolve
  })
  askWorker({ type: 'REPORT' }, [port2])
  return withTimeLimit(secondsToWait, report)
}

import { askWorker } from './askWorker'

/** Ends when the device has kept all that it was given before, however long that takes. */
export const askForReport = () => {
  const { port1, port2 } = new MessageChannel()
  const report = new Promise(resolve => {
    port1.onmessage = resolve
  })
  askWorker({ type: 'REPORT' }, [port2])
  return report
}

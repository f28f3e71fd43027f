import { askWorker } from './askWorker'

/**
 * Ends when the device has been asked to keep all that it was given before, however long that takes.
 * False where it has no room for what is the user's own.
 */
export const askForReport = () => {
  const { port1, port2 } = new MessageChannel()
  const report = new Promise<boolean>(resolve => {
    port1.onmessage = ({ data }) => resolve(data)
  })
  askWorker({ type: 'REPORT' }, [port2])
  return report
}

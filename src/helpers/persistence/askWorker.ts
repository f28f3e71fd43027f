import type { PersistenceMessage } from './PersistenceMessage'

let worker: Worker | undefined

/** Hands something to the worker that keeps the state, which does one thing after another. */
export const askWorker = (message: PersistenceMessage, ports: MessagePort[] = []) => {
  worker ??= new Worker(new URL('../../workers/persistDataLocallyWorker.ts', import.meta.url), {
    type: 'module',
  })
  worker.postMessage(message, ports)
}

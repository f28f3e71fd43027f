import type { PersistenceMessage } from '@/helpers/persistence/PersistenceMessage'
import { keepState } from './keepState'

// One after another: a login removes entries, and must not remove what is written after it.
let queue: Promise<unknown> = Promise.resolve()

addEventListener('message', ({ data, ports }: MessageEvent<PersistenceMessage>) => {
  queue = queue
    .then(() => keepState(data))
    .catch(console.error)
    .then(answer => ports[0]?.postMessage(answer))
})

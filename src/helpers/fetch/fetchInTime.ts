import { isRead } from '@/helpers/cache/isRead'
import type { ApiRequest } from './types'

/** A bad line carries ten kilobytes a second: photos may take minutes. */
const getSecondsToAnswer = ({ method, body = '' }: ApiRequest) =>
  isRead(method) ? 20 : 60 + body.length / 10_000

const secondsToRead = 120

/** Sends a request. Nobody waits for ever: it breaks when no answer begins, or none ends. */
export const fetchInTime = async (request: ApiRequest, cancelled?: AbortSignal) => {
  const controller = new AbortController()
  const { signal } = controller
  const stop = () => controller.abort()
  cancelled?.addEventListener('abort', stop, { signal })
  const timer = setTimeout(stop, getSecondsToAnswer(request) * 1000)
  try {
    // With the browser's own cache, a call would wait for an equal one that hangs.
    return await fetch(request.url, { ...request, signal, cache: 'no-store' })
  } finally {
    clearTimeout(timer)
    setTimeout(stop, secondsToRead * 1000)
  }
}

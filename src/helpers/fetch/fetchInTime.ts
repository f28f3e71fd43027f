import { isRead } from '@/helpers/cache/isRead'
import type { ApiRequest } from './types'

/** A bad line carries ten kilobytes a second: photos may take minutes. */
const getSecondsToAnswer = ({ method, body = '' }: ApiRequest) =>
  isRead(method) ? 20 : 60 + body.length / 10_000

const secondsToRead = 120

/** The addresses of calls that have no answer yet, or never got one. */
const waiting = new Set<string>()

/** Sends a request. Nobody waits for ever: it breaks when no answer begins, or none ends. */
export const fetchInTime = async (request: ApiRequest, cancelled?: AbortSignal) => {
  const { url } = request
  const controller = new AbortController()
  const { signal } = controller
  const stop = () => controller.abort()
  cancelled?.addEventListener('abort', stop, { signal })
  const timer = setTimeout(stop, getSecondsToAnswer(request) * 1000)
  // In the browser's cache, a read waits for an equal one that hangs, here or in another window.
  // Without the cache, the browser asks for the back end's permission anew: a round trip more.
  const cache = waiting.has(url) ? 'no-store' : 'default'
  waiting.add(url)
  try {
    const response = await fetch(url, { ...request, signal, cache })
    waiting.delete(url)
    return response
  } finally {
    clearTimeout(timer)
    setTimeout(stop, secondsToRead * 1000)
  }
}

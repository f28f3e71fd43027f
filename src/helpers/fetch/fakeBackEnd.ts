import { vi } from 'vitest'

export interface SentCall {
  /** Such as "GET /v2/geolocations". */
  name: string
  query: Record<string, string>
  headers: Headers
  body: unknown
  signal?: AbortSignal | null
}

type Answer = (call: SentCall) => Response | Promise<Response>

export const json = (body: unknown) => () => Response.json(body)
export const status = (code: number) => () => new Response(null, { status: code })

/**
 * For tests: answers calls by their names, and all others alike.
 * Gives the calls that were sent, in their order.
 */
export const fakeBackEnd = (
  answers: Record<string, Answer>,
  answerOthers: Answer = status(500),
) => {
  const calls: SentCall[] = []
  vi.spyOn(window, 'fetch').mockImplementation(async (address, init = {}) => {
    const { method, headers, body, signal } = init
    const { pathname, searchParams } = new URL(String(address))
    const call = {
      name: `${method} ${pathname.replace('/api/mobile', '')}`,
      query: Object.fromEntries(searchParams),
      headers: new Headers(headers),
      body: typeof body === 'string' && body.startsWith('{') ? JSON.parse(body) : body,
      signal,
    }
    calls.push(call)
    return (answers[call.name] ?? answerOthers)(call)
  })
  return calls
}

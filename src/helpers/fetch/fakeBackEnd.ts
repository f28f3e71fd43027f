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

/** An answer that comes when the test sends it, whether or not somebody has asked by then. */
export const holdAnswer = () => {
  let send = (_: Response) => {}
  const arrival = new Promise<Response>(resolve => {
    send = resolve
  })
  return { answer: async () => (await arrival).clone(), send }
}

let line = new AbortController()

const whenCut = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => {
    const fail = () => reject(new TypeError('The test is over'))
    if (signal.aborted) fail()
    else signal.addEventListener('abort', fail)
  })

/** Ends what the page of a test still waits for, and whatever it asks for from then on. */
export const cutOffBackEnd = () => {
  line.abort()
  line = new AbortController()
}

/**
 * For tests: answers calls by their names, and all others alike.
 * Gives the calls that were sent, in their order.
 */
export const fakeBackEnd = (
  answers: Record<string, Answer>,
  answerOthers: Answer = status(500),
) => {
  const calls: SentCall[] = []
  const { signal: end } = line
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
    return Promise.race([whenCut(end), (answers[call.name] ?? answerOthers)(call)])
  })
  return calls
}

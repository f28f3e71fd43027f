/*
 * Gives a test a signed-in user, an empty cache and a newly configured store, and puts a table of
 * answers in place of window.fetch. A request becomes a SentCall, is recorded, and is then
 * answered by the entry under its name or else by the fallback.
 */
import { vi } from 'vitest'
import { AppCache } from '@/helpers/cache/AppCache'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore, store } from '@/helpers/store/store'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import { coreReducer } from '../reducers/coreReducer'
import { logout } from './logout'
import { refreshAccessToken } from './refreshAccessToken'

export interface SentCall {
  /** Such as "GET /v2/geolocations". */
  name: string
  query: Record<string, string>
  headers: Headers
  body: unknown
}

/**
 * May be a promise, so that a test can hold an answer back.
 */
type Answer = (call: SentCall) => Response | Promise<Response>

/**
 * Builds a new Response for each call, since a body can be read only once.
 */
export const json = (body: unknown) => () => Response.json(body)
export const status = (code: number) => () => new Response(null, { status: code })

/**
 * For tests: signs somebody in, and answers the calls by their names.
 * Gives the calls that were sent, in their order.
 */
export const provideBackEnd = async (
  answers: Record<string, Answer>,
  answerOthers: Answer = status(500),
) => {
  // Has to come before saveTokens, whose tokens it would otherwise wipe out.
  localStorage.clear()
  await AppCache.flush()
  provideFakeCore({ coreReducer, refreshAccessToken, logout })
  configureStore()
  saveTokens({ access_token: fakeToken(3600), refresh_token: 'renew-me' })
  store.dispatch({ type: 'LOGGED_IN', username: 'ada@site.example' })

  const calls: SentCall[] = []
  vi.spyOn(window, 'fetch').mockImplementation(async (address, { method, headers, body } = {}) => {
    const { pathname, searchParams } = new URL(String(address))
    // A GET to /api/mobile/v2/geolocations?a=1 gets the name "GET /v2/geolocations" and the query
    // { a: '1' }, so the keys of the table carry neither host nor query.
    const call = {
      name: `${method} ${pathname.replace('/api/mobile', '')}`,
      query: Object.fromEntries(searchParams),
      headers: new Headers(headers),
      body: typeof body === 'string' && body.startsWith('{') ? JSON.parse(body) : body,
    }
    // Recorded before it is answered, so a call whose answer fails or hangs is listed too.
    calls.push(call)
    return (answers[call.name] ?? answerOthers)(call)
  })
  return calls
}

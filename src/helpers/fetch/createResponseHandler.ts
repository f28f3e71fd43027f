import { safeParse } from 'valibot'
import { isRead } from '@/helpers/cache/isRead'
import { removeCachedResponse } from '@/helpers/cache/removeCachedResponse'
import type { AppDispatch } from '@/helpers/store/types'
import { telemetry } from '@/helpers/telemetry/telemetry'
import type { ApiActionConfig, ApiRequest, ApiResponse, ApiResult, StatusHandler } from './types'
import { withoutQuery } from './withoutQuery'

/**
 * An answer that is no JSON is handed over as it came. One that only says so brings nothing, but
 * its status counts: a write that was accepted must not be sent again.
 */
const readBody = async (response: ApiResponse): Promise<unknown> =>
  response.headers.get('Content-Type')?.includes('application/json')
    ? response.json().catch(() => undefined)
    : response

const reportFailure = (what: string, { url, method }: ApiRequest, answer: ApiResponse) => {
  const message = `${what}: ${withoutQuery(url)}`
  telemetry.trackException(
    { exception: { name: 'Error', message, stack: message } },
    {
      requestMethod: method,
      responseStatus: answer.status,
      responseStatusText: answer.statusText,
    },
  )
}

/** Hands an answer to the handler of its status, else to the one for all others. */
export const createResponseHandler = <Args extends object, Data>(
  dispatch: AppDispatch,
  { then, answer, readAnswer = readBody, expectedStatus }: ApiActionConfig<Args, Data>,
  args: Args,
  request: ApiRequest,
) => {
  const handlers = then as Partial<Record<number, StatusHandler<unknown, Args>>>

  /** Only a write may be taken without a word. A read may bring nothing where the call says so. */
  const canBeEmpty = !isRead(request.method) || handlers[204] !== undefined

  /** Good answers have the shape that the call describes. */
  const checkAnswer = async (response: ApiResponse) => {
    const body = await (response.ok ? readAnswer : readBody)(response)
    const isEmpty = response.status === 204
    if (!answer || !response.ok || (isEmpty && canBeEmpty)) return body
    const { success, output, issues } = safeParse(answer, isEmpty ? undefined : body)
    if (success) return output
    reportFailure('Unusable answer', request, response)
    throw new Error(`Unusable answer: ${issues[0].message}`)
  }

  return async (response: ApiResponse): Promise<ApiResult<Data>> => {
    const { ok, cached, status } = response
    const result = { ok, cached, responseStatus: status }
    const handle = handlers[status]
    if (!handle && !then.other) {
      console.log('Unhandled fetch response code. Response: ', status, withoutQuery(request.url))
      // From the cache, the next try would get the same answer.
      await removeCachedResponse(request)
      return result
    }
    const responseData = await checkAnswer(response)
    if (handle) await handle(responseData, dispatch, args)
    else await then.other?.(dispatch, args, responseData)
    if (status >= 400 && status !== expectedStatus) {
      reportFailure('External call failed', request, response)
    }
    return { ...result, responseData } as ApiResult<Data>
  }
}

import { removeCachedResponse } from '@/helpers/cache/removeCachedResponse'
import type { AppDispatch } from '@/helpers/store/types'
import { telemetry } from '@/helpers/telemetry/telemetry'
import type { ApiActionConfig, ApiRequest, ApiResponse, ApiResult } from './types'
import { withoutQuery } from './withoutQuery'

/**
 * An answer that is no JSON is handed over as it came. One that only says so brings nothing, but
 * its status counts: a write that was accepted must not be sent again.
 */
const readBody = async <Data>(response: ApiResponse<Data>) =>
  response.headers.get('Content-Type')?.includes('application/json')
    ? response.json().catch(() => undefined as Data)
    : (response as Data)

/** Hands an answer to the handler of its status, else to the one for all others. */
export const createResponseHandler =
  <Args extends object, Data>(
    dispatch: AppDispatch,
    { then, expectedStatus }: Pick<ApiActionConfig<Args, Data>, 'then' | 'expectedStatus'>,
    thenCustomArg: Args,
    request: ApiRequest,
  ) =>
  async (response: ApiResponse<Data>): Promise<ApiResult<Data, Args>> => {
    const { ok, cached, status, statusText } = response
    const address = withoutQuery(request.url)
    const result = { ok, cached, responseStatus: status, dispatch, thenCustomArg }
    const handle = then[status]
    if (!handle && !then.other) {
      console.log('Unhandled fetch response code. Response: ', status, address)
      // From the cache, the next try would get the same answer.
      await removeCachedResponse(request)
      return result
    }
    const responseData = await readBody(response)
    if (handle) await handle(responseData, dispatch, thenCustomArg)
    else await then.other?.(dispatch, thenCustomArg, responseData)
    if (status >= 400 && status !== expectedStatus) {
      const message = `External call failed: ${address}`
      telemetry.trackException(
        { exception: { name: 'Error', message, stack: message } },
        { requestMethod: request.method, responseStatus: status, responseStatusText: statusText },
      )
    }
    return { ...result, responseData }
  }

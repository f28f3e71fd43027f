/*
 * Chooses the encoding by an exact match with the Content-Type, so a value with a charset behind
 * it gets no body. GET and HEAD return first, because `fetch` rejects a body on them. The given
 * request is copied, not changed.
 */
import { encodePairs } from './encodePairs'
import type { ApiRequest } from './types'

/** Gives a write its body, in the form that its headers announce. */
export const attachBody = (
  request: ApiRequest,
  bodyContent: Record<string, unknown>,
): ApiRequest => {
  if (request.method === 'GET' || request.method === 'HEAD') return request
  switch (request.headers.get('Content-Type')) {
    case 'application/json':
    case 'JSON':
      return { ...request, body: JSON.stringify(bodyContent) }
    case 'application/x-www-form-urlencoded':
      return { ...request, body: encodePairs(Object.entries(bodyContent)) }
    default:
      if (Object.keys(bodyContent).length) {
        console.error('Error: missing or unrecognized Content-Type at query preparation')
      }
      return request
  }
}

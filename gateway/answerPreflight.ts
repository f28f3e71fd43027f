import { Fault } from './Fault.ts'
import { findRoute } from './findRoute.ts'
import { getAllowedHeaders, type Received } from './readCall.ts'

/** Allows a page's call when its route takes all headers that it wants to send. */
export const answerPreflight = ({ headers, url }: Received) => {
  const method = headers['access-control-request-method'] ?? ''
  const allowed = getAllowedHeaders(findRoute(method, url.pathname).route)
  const wanted = headers['access-control-request-headers']?.split(',') ?? []
  const unknown = wanted.filter(name => !allowed.includes(name))
  if (unknown.length > 0) throw new Fault(`header ${unknown} is unknown`)
  return {
    'access-control-allow-methods': method,
    'access-control-allow-headers': allowed.join(),
    'access-control-max-age': '7200',
  }
}

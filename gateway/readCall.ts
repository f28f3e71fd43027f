/*
 * Checks a call against the rules of its route and takes out what the route's answer needs. Query,
 * headers and body are read one after the other, each giving its values and a list of faults. Only
 * then are the lists joined and thrown as one `Fault`, so that the caller learns of everything at
 * once. What the route doesn't ask for in its rules is held against those of the API, such as its
 * keys.
 */
import { geographies } from '@/modules/Core/mockResponse/geographies'
import { apis } from './apis.ts'
import { Fault } from './Fault.ts'
import type { Route } from './route.ts'
import { findFaults } from './shape.ts'

export interface Received {
  method: string
  url: URL
  headers: Record<string, string>
  text: string
}

const keyHeader = 'ocp-apim-subscription-key'
/**
 * Takes "en-GB" or "keys", but not a list such as "en-GB,en;q=0.9", which browsers send by
 * themselves.
 */
const ownLanguage = /^([a-z]{2}-[A-Z]{2}|keys)$/
const regions = geographies.geolocations.map(({ regionCode }) => regionCode)

/** The headers that a page may send with a call, beside those that the browser sends by itself. */
export const getAllowedHeaders = (route: Route) => [
  'authorization',
  'content-type',
  'regioncode',
  ...(route.withoutKey ? [] : [keyHeader]),
  ...Object.keys(route.headers ?? {}).map(name => name.toLowerCase()),
]

const readQuery = (route: Route, { searchParams }: URL) => {
  const { queryKeys } = apis[route.api ?? 'main']
  const pairs = [...searchParams]
  // `splice` also removes these pairs from the list, so the subscription keys don't show up in the
  // query that is checked against the route. They have to come first and in the order of the API.
  const keys = pairs.splice(0, queryKeys.length)
  const areKeysRight = queryKeys.every(
    (key, index) => keys[index]?.[0] === 'subscription-key' && keys[index][1] === key,
  )
  // Of a name given twice only the last value stays. The object then has fewer keys than there
  // were pairs, which is how the repetition is found.
  const query = Object.fromEntries(pairs)
  const faults = [
    ...(areKeysRight ? [] : ['query does not start with the subscription keys']),
    ...(Object.keys(query).length === pairs.length ? [] : ['query names something twice']),
    ...findFaults(route.query ?? {}, query, 'query'),
  ]
  return { query, faults }
}

const readHeaders = (route: Route, headers: Received['headers']) => {
  const own = Object.fromEntries(
    Object.keys(route.headers ?? {}).flatMap(name => {
      // Looked up in lower case, but handed on in the spelling of the route, which its answer
      // uses.
      const value = headers[name.toLowerCase()]
      return value === undefined ? [] : [[name, value]]
    }),
  )
  // Undefined for a route without a key, so that the comparison below refuses a call that sends
  // one all the same.
  const key = route.withoutKey ? undefined : apis[route.api ?? 'main'].key
  const { authorization, regioncode } = headers
  // A check that finds nothing leaves `false` or `undefined` here, and the filter below keeps the
  // strings.
  const faults = [
    headers[keyHeader] !== key && `header ${keyHeader} is not ${key ?? 'left out'}`,
    // Others get the list of the browser.
    route.api !== 'foodLog' &&
      !ownLanguage.test(headers['accept-language'] ?? '') &&
      'header Accept-Language is not one language',
    regioncode !== undefined && !regions.includes(regioncode) && 'header RegionCode is unknown',
    authorization &&
      !/^Bearer [\w-]+(\.[\w-]*){2}$/.test(authorization) &&
      'header Authorization is broken',
    route.token && !authorization && 'header Authorization is missing',
  ]
  return {
    headers: own,
    faults: [
      ...faults.filter(fault => typeof fault === 'string'),
      ...findFaults(route.headers ?? {}, own, 'header'),
    ],
  }
}

const parse = (text: string) => {
  try {
    return JSON.parse(text)
  } catch {
    // As a plain `SyntaxError`, this would be reported as a failure of the back end instead of a
    // mistake of the caller.
    throw new Fault('The body is no JSON')
  }
}

const readBody = (route: Route, { headers, text }: Received) => {
  // An empty text is no valid JSON, so it counts as an empty object and is still checked for what
  // the route needs.
  if (!text) return { body: {}, faults: findFaults(route.body ?? {}, {}, 'body') }
  const type = route.isForm ? 'application/x-www-form-urlencoded' : 'application/json'
  // Compared as a whole: even "application/json; charset=utf-8" is refused.
  if (headers['content-type'] !== type) return { body: {}, faults: [`Content-Type is not ${type}`] }
  const body = route.isForm ? Object.fromEntries(new URLSearchParams(text)) : parse(text)
  return { body, faults: findFaults(route.body ?? {}, body, 'body') }
}

/** The content of a call. One that its route doesn't take is refused, with all that is wrong. */
export const readCall = (route: Route, received: Received) => {
  const { query, ...inQuery } = readQuery(route, received.url)
  const { headers, ...inHeaders } = readHeaders(route, received.headers)
  const { body, ...inBody } = readBody(route, received)
  const faults = [...inQuery.faults, ...inHeaders.faults, ...inBody.faults]
  // Broken JSON is the exception: `readBody` throws at once, and the faults of query and headers
  // are not told.
  if (faults.length > 0) throw new Fault(faults.join(', '))
  return { query, headers, body }
}

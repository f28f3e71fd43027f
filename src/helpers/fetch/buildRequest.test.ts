/*
 * Runs `buildRequest` with small configurations and compares the finished address, headers and
 * body. The helper `build` fills in what a test leaves out, so each test names just the parts it
 * is about. The token and region come from localStorage, as in the app.
 */
import { expect, test } from 'vitest'
import { buildRequest } from './buildRequest'
import type { ArgConfig } from './types'

const build = <Args extends object>(
  { url = 'https://food.example/menu', method = 'POST', headers = {} },
  argConfig: ArgConfig<Args>,
  args: Args,
) =>
  buildRequest(
    { argConfig, preRequest: { urlConstructor: () => url, init: { method, headers } } },
    args,
  )

test('sends every argument where it belongs', () => {
  localStorage.setItem('accessToken', 'token')
  localStorage.setItem('currentRegionCode', 'EU')
  interface Args {
    day: string
    psw: string
    note: string | null
    isOpen: boolean
    left?: string
    top?: number
    contactId: string
  }
  const request = build<Args>(
    { url: 'https://food.example/menu/:day', headers: { 'Content-Type': 'application/json' } },
    {
      day: { toRoute: true },
      psw: { rename: 'password', toBody: true },
      note: { toBody: true, toQueryString: true },
      isOpen: { toQueryString: true },
      left: { toBody: true, toQueryString: true },
      top: { toQueryString: true, defaultValue: ({ day }) => day.length },
      contactId: { toHeaders: true },
    },
    { day: '$&/é', psw: 'a b', note: null, isOpen: false, contactId: 'c1' },
  )
  // `$&` would stand for the match in a replacement string, so it shows that the value is inserted
  // literally. In the query `false` stays while null and the absent `left` drop out; `top` is the
  // length of `day`, 4. The body keeps null.
  expect(request.url).toBe('https://food.example/menu/%24%26%2F%C3%A9?isOpen=false&top=4')
  expect(request.body).toBe('{"password":"a b","note":null}')
  expect(Object.fromEntries(request.headers)).toEqual({
    'accept-language': 'en-US',
    authorization: 'Bearer token',
    contactid: 'c1',
    'content-type': 'application/json',
    regioncode: 'EU',
  })
})

// Keys are chosen by how the address begins. The last row matches two hosts and gets both keys,
// the main one first; the third already has a query, so its key follows an `&`.
test.for([
  ['https://food.example/menu', ''],
  ['https://gateway.example/api/mobile/image', '?subscription-key=main-key'],
  ['https://gateway.example/stays/1?do=leave', '&subscription-key=main-key'],
  ['https://gateway.example/accounts', '?subscription-key=main-key&subscription-key=account-key'],
])('%s gets the keys of the services on its way', ([url, keys]) => {
  expect(build({ url }, {}, {}).url).toBe(`${url}${keys}`)
})

// The same two fields go through each encoding. The GET row has a JSON type and still no body,
// because the method is looked at first.
test.for([
  ['POST', 'application/x-www-form-urlencoded', 'name=a%20%26b&size=2'],
  ['DELETE', 'JSON', '{"name":"a &b","size":2}'],
  ['GET', 'application/json', undefined],
])('%s with %s carries %s', ([method, type, body]) => {
  const fields = { name: { toBody: true }, size: { toBody: true } }
  const headers = { 'Content-Type': type ?? '' }
  expect(build({ method, headers }, fields, { name: 'a &b', size: 2 }).body).toBe(body)
})

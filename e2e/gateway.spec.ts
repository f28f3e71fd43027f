/*
 * Checks the gateway itself over plain HTTP, without a page. The test id serves as host name,
 * which gives a test a world of its own: the `gateway` client sets the clock and scripts and reads
 * the records of the same world that `call` sends its requests to. A test mostly logs in with
 * `createLogin`, takes the access token from the answer and passes it on with later calls. Clock
 * and scripts work on what follows them, so the order of the steps is part of what is tested.
 */
import { test as base, expect } from '@playwright/test'
import { standInSettings } from '../build/standInSettings.ts'
import { dateForms } from '../gateway/dateForms.ts'
import { createGatewayClient } from './support/createGatewayClient.ts'
import { gatewayPort } from './support/ports.ts'

const { SUBSCRIPTION_KEY, DSP_SUBSCRIPTION_KEY, CLIENT_ID = '' } = standInSettings('', '')
const origin = `http://127.0.0.1:${gatewayPort}`
/**
 * Comes first in the query of an address, since the gateway refuses one that does not start with
 * the keys.
 */
const mainKey = `subscription-key=${SUBSCRIPTION_KEY}`

/**
 * What a call adds to its method and address. Without `key` the main one is sent; null leaves the
 * header out, as the default stands in for undefined alone.
 */
interface Content {
  /** The one in the header, when it is not that of the main API. */
  key?: string | null
  token?: string
  body?: object
}

/** Calls the back end as the app does, in the world of one host name. */
const createCaller =
  (hostName: string) =>
  async (request: string, { key = SUBSCRIPTION_KEY, token, body }: Content = {}) => {
    // The request reads 'GET /path'. An address with a space in it would lose all that follows the
    // space.
    const [method, address] = request.split(' ')
    const isForm = body instanceof URLSearchParams
    // A refusal such as 401 does not make `fetch` throw, so tests can compare its status.
    // Spreading a missing key or token adds no header, and a missing body stays undefined, which a
    // GET needs.
    const response = await fetch(origin + address, {
      method,
      headers: {
        'x-forwarded-host': hostName,
        'accept-language': 'en-US',
        'content-type': isForm ? 'application/x-www-form-urlencoded' : 'application/json',
        ...(key && { 'ocp-apim-subscription-key': key }),
        ...(token && { authorization: `Bearer ${token}` }),
      },
      body: isForm ? String(body) : JSON.stringify(body),
    })
    // Read as text first, because an answer may have no body, and parsing nothing as JSON would
    // throw.
    const text = await response.text()
    return { status: response.status, data: text && JSON.parse(text) }
  }

const test = base.extend<{
  gateway: ReturnType<typeof createGatewayClient>
  call: ReturnType<typeof createCaller>
}>({
  // Playwright demands a destructured first parameter, even where nothing in it is used. The reset
  // comes before the test, so a retry, which has the same id, does not meet the leftovers of the
  // failed run.
  gateway: async ({ baseURL: _ }, use, { testId }) => {
    const gateway = createGatewayClient(origin, testId)
    await gateway.reset()
    await use(gateway)
  },
  // Asks for `gateway` just to have the reset done before the first call.
  call: async ({ gateway: _ }, use, { testId }) => use(createCaller(testId)),
})

/**
 * A request for tokens goes out as a form and without the key header; its key is in the address.
 */
const createGrant = (fields: Record<string, string>) => ({
  key: null,
  body: new URLSearchParams({ client_id: CLIENT_ID, ...fields }),
})
const createLogin = (password = 'Welcome-1') =>
  createGrant({
    grant_type: 'password',
    username: 'amelie@rivage.example',
    password,
    scope: 'offline_access',
  })

const getTokens = `POST /api/mobile/v2/oauth/token?${mainKey}`
const getContext = `GET /api/mobile/v2/user/context?${mainKey}`

test('A call that the app should not send is refused with the reason, and listed', async ({
  call,
  gateway,
}) => {
  const geographies = '/api/mobile/v2/geolocations'
  const identity = '/api/mobile/v2/identity'
  // The order counts: the faults that the gateway lists are compared with these reasons one by
  // one.
  const refused: [request: string, reason: string, content?: Content][] = [
    [`GET /api/mobile/v2/nowhere?${mainKey}`, 'There is no such path'],
    [`PUT ${geographies}?${mainKey}`, 'The path takes only GET'],
    [`GET ${geographies}`, 'query does not start with the subscription keys'],
    [`GET ${geographies}?${mainKey}&a=1`, 'query a is unknown'],
    [`GET ${identity}/context?${mainKey}`, 'query username is missing'],
    [getContext, 'header Authorization is missing'],
    [
      `POST ${identity}/token?${mainKey}`,
      'body more is unknown, body type is no string',
      { body: { type: 7, username: 'amelie', more: true } },
    ],
    [
      `POST /api/mobile/v2/feedback?${mainKey}`,
      `body feedbackDate is not like ${dateForms.moment}`,
      { body: { feedbackType: { id: '1', name: 'Idea' }, feedbackDate: '2027-02-10' } },
    ],
  ]
  // One after the other, not at once, or the list of faults could come in another order.
  for (const [request, fault, content] of refused) {
    expect(await call(request, content)).toMatchObject({ data: { fault } })
  }
  const faults = await gateway.getFaults()
  expect(faults.map(({ reason }) => reason)).toEqual(refused.map(([, reason]) => reason))
})

test('An access token runs out; a refresh token works once, and again only for a moment', async ({
  call,
  gateway,
}) => {
  await gateway.setTokenLifetime(60)
  const { data: tokens } = await call(getTokens, createLogin())
  const readContext = (token: string) => call(getContext, { token })
  expect(await readContext(tokens.access_token)).toMatchObject({ data: { firstName: 'Amélie' } })

  // In milliseconds: 61 seconds, one more than the token lasts.
  await gateway.setClock(61_000)
  expect(await readContext(tokens.access_token)).toMatchObject({ status: 401 })
  const { refresh_token } = tokens
  // Sends the first refresh token again at each call, not the one that came with the renewed
  // tokens.
  const refresh = () => call(getTokens, createGrant({ grant_type: 'refresh_token', refresh_token }))
  const { data: renewed } = await refresh()
  expect(await readContext(renewed.access_token)).toMatchObject({ status: 200 })

  expect(await refresh()).toMatchObject({ status: 200 })
  // 31 seconds after the first refresh, the old refresh token is no longer accepted, though a
  // repeat at the same moment was.
  await gateway.setClock(92_000)
  expect(await refresh()).toMatchObject({ status: 400 })
})

test('A script decides about one call, and what it refuses changes nothing', async ({
  call,
  gateway,
}) => {
  const { data: tokens } = await call(getTokens, createLogin())
  const token: string = tokens.access_token
  const move = () =>
    call(`POST /api/mobile/v4/users/activesite?${mainKey}`, {
      token,
      body: { siteId: 'saltmarsh-hospital' },
    })
  const readSite = async () => (await call(getContext, { token })).data.site.id

  // A script names the path without the '/api/mobile' in front of it.
  await gateway.script({ call: 'POST /v4/users/activesite', status: 503 })
  expect(await move()).toMatchObject({ status: 503 })
  expect(await readSite()).toBe('rivage-campus')

  // Affects one read: the first after the move still shows the old site, the second the new one.
  await gateway.script({ call: 'GET /v2/user/context', stale: true })
  expect(await move()).toMatchObject({ status: 202 })
  expect(await readSite()).toBe('rivage-campus')
  expect(await readSite()).toBe('saltmarsh-hospital')
})

test('A call that was given up is carried out later', async ({ call, gateway }) => {
  const { data: tokens } = await call(getTokens, createLogin())
  const token: string = tokens.access_token
  const change = `POST /api/mobile/v2/user/context?${mainKey}`
  const readMobile = async () => (await call(getContext, { token })).data.mobile

  await gateway.script({ call: 'POST /v2/user/context', status: 504, late: 500 })
  expect(await call(change, { token, body: { mobile: '+4477' } })).toMatchObject({ status: 504 })
  // Has to follow at once, while the change is still outstanding; the poll below then reads until
  // it has arrived.
  expect(await readMobile()).not.toBe('+4477')
  await expect.poll(readMobile).toBe('+4477')
})

test('The mail for a forgotten password leads to a new one', async ({ call, gateway }) => {
  const change = (request: string, body: object) => {
    const [method, path] = request.split(' ')
    // The main key comes first here too; the second one goes into the header as well.
    const keys = `${mainKey}&subscription-key=${DSP_SUBSCRIPTION_KEY}`
    const address = `${method} /accounts/v1/account/password/${path}?${keys}`
    return call(address, { key: DSP_SUBSCRIPTION_KEY, body: { code: 'Pirex', ...body } })
  }
  await change('POST send-reset-email', { email: 'amelie@rivage.example' })

  const [mail] = await gateway.getMails()
  const link = new URL(mail?.link ?? '')
  const id = link.pathname.replace('/access/password_reset/', '')
  const code = link.searchParams.get('code') ?? ''
  // A slash makes sure that the encoding below matters: it is sent as %2F.
  expect(code).toContain('/')

  const reset = { id, securityCode: encodeURIComponent(code), password: 'Sommer-2' }
  expect(await change('PUT reset', reset)).toMatchObject({ status: 202 })
  // The same code a second time: it is used up by the reset before.
  expect(await change('PUT reset', reset)).toMatchObject({ status: 400 })
  expect(await call(getTokens, createLogin())).toMatchObject({ status: 400 })
  expect(await call(getTokens, createLogin('Sommer-2'))).toMatchObject({ status: 200 })
})

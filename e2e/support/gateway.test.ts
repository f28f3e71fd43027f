/*
 * Sends requests to the gateway over HTTP and checks what it answers, what it remembers and what
 * it refuses. A test gets a client that steers the gateway (its clock, token lifetime, scripts and
 * mails) and callers that speak to it as an app would. All of them carry the id of the test as
 * their host name, so what a test sets up applies to its own calls.
 */
import { test as base, expect } from '@playwright/test'
import { standInSettings } from '../../build/standInSettings.ts'
import { createGatewayClient } from './createGatewayClient.ts'
import { gatewayPort } from './ports.ts'

const { SUBSCRIPTION_KEY = '', DSP_SUBSCRIPTION_KEY = '', CLIENT_ID = '' } = standInSettings('', '')
const origin = `http://127.0.0.1:${gatewayPort}`
const key = `subscription-key=${SUBSCRIPTION_KEY}`
/**
 * The same parameter stands twice, the general key first; the account calls below send both.
 */
const accountKeys = `${key}&subscription-key=${DSP_SUBSCRIPTION_KEY}`

interface Options {
  headers?: Record<string, string>
  body?: object
}

/** Calls the back end as the app does, in the world of one host name. */
const createCaller =
  (hostName: string) =>
  async (request: string, { headers, body }: Options = {}) => {
    // A request is written as "GET /path?query". Only the first two parts are taken, so a raw
    // space in the address would cut it short.
    const [method, address] = request.split(' ')
    // The headers of the caller come last and replace a default of the same lower-case name, as
    // the password test does with its key. In other capitals, both values would be sent, joined by
    // a comma.
    const response = await fetch(`${origin}${address}`, {
      method,
      headers: {
        'x-forwarded-host': hostName,
        'accept-language': 'en-US',
        'ocp-apim-subscription-key': SUBSCRIPTION_KEY,
        'content-type': 'application/json',
        ...headers,
      },
      body: body && JSON.stringify(body),
    })
    // JSON.parse fails on an empty text, so an answer without a body is told apart first.
    const text = await response.text()
    return { status: response.status, data: text && JSON.parse(text) }
  }

const createTokenCaller = (hostName: string) => async (fields: Record<string, string>) => {
  const response = await fetch(`${origin}/api/mobile/v2/oauth/token?${key}`, {
    method: 'POST',
    headers: {
      'x-forwarded-host': hostName,
      'accept-language': 'en-US',
      'content-type': 'application/x-www-form-urlencoded',
    },
    body: String(new URLSearchParams({ client_id: CLIENT_ID, ...fields })),
  })
  // A refusal carries no tokens, and the defaults let a test still read its status. What is
  // returned can be handed to a caller as its options, which takes only the headers from it.
  const { access_token = '', refresh_token = '' } = await response.json()
  return {
    status: response.status,
    refresh_token,
    headers: { authorization: `Bearer ${access_token}` },
  }
}

const test = base.extend<{
  gateway: ReturnType<typeof createGatewayClient>
  call: ReturnType<typeof createCaller>
  askForTokens: ReturnType<typeof createTokenCaller>
}>({
  // A test keeps its testId when it is retried, hence the reset before anything else is done under
  // that name.
  gateway: async ({ baseURL: _ }, use, { testId }) => {
    const gateway = createGatewayClient(origin, testId)
    await gateway.reset()
    await use(gateway)
  },
  // Naming the gateway fixture, though its value is not used, makes Playwright reset the gateway
  // before the first call. The same goes for the next fixture.
  call: async ({ gateway: _ }, use, { testId }) => use(createCaller(testId)),
  askForTokens: async ({ gateway: _ }, use, { testId }) => use(createTokenCaller(testId)),
})

const signIn = {
  grant_type: 'password',
  username: 'amelie@rivage.example',
  password: 'Welcome-1',
  scope: 'offline_access',
}

test('A call that the app should not send is refused with the reason, and listed', async ({
  call,
  gateway,
}) => {
  const refused: [request: string, options: Options, reason: string][] = [
    [`GET /api/mobile/v2/nowhere?${key}`, {}, 'There is no such path'],
    [`PUT /api/mobile/v2/geolocations?${key}`, {}, 'The path takes only GET'],
    ['GET /api/mobile/v2/geolocations', {}, 'query does not start with the subscription keys'],
    [`GET /api/mobile/v2/geolocations?${key}&a=1`, {}, 'query a is unknown'],
    [`GET /api/mobile/v2/identity/context?${key}`, {}, 'query username is missing'],
    [`GET /api/mobile/v2/user/context?${key}`, {}, 'header Authorization is missing'],
    [
      `POST /api/mobile/v2/identity/token?${key}`,
      { body: { type: 7, username: 'a', more: true } },
      'body more is unknown, body type is no string',
    ],
  ]
  for (const [request, options, reason] of refused) {
    expect(await call(request, options)).toMatchObject({ data: { fault: reason } })
  }
  const faults = await gateway.getFaults()
  // The order counts too: the faults have to be listed as the calls were made, with none besides.
  // The last call breaks two rules and still gives a single fault.
  expect(faults.map(fault => fault.reason)).toEqual(refused.map(([, , reason]) => reason))
})

test('An access token runs out; a refresh token works once, and again only for a moment', async ({
  call,
  askForTokens,
  gateway,
}) => {
  await gateway.setTokenLifetime(60)
  const first = await askForTokens(signIn)
  const readContext = () => call(`GET /api/mobile/v2/user/context?${key}`, first)
  expect(await readContext()).toMatchObject({ status: 200, data: { firstName: 'Amélie' } })

  // The lifetime is in seconds and the clock in milliseconds: at 61_000, a token that lives for 60
  // is one second past its end.
  await gateway.setClock(61_000)
  expect(await readContext()).toMatchObject({ status: 401 })
  const refresh = { grant_type: 'refresh_token', refresh_token: first.refresh_token }
  const second = await askForTokens(refresh)
  expect(await call(`GET /api/mobile/v2/user/context?${key}`, second)).toMatchObject({
    status: 200,
  })

  // The same refresh token again, with the clock still near its first use at 61_000, is accepted.
  // At 92_000, some 31 seconds after that use, it is refused.
  expect(await askForTokens(refresh)).toMatchObject({ status: 200 })
  await gateway.setClock(92_000)
  expect(await askForTokens(refresh)).toMatchObject({ status: 400 })
})

test('A script decides about as many calls as it says, and what it refuses changes nothing', async ({
  call,
  askForTokens,
  gateway,
}) => {
  const { headers } = await askForTokens(signIn)
  const move = (siteId: string) =>
    call(`POST /api/mobile/v4/users/activesite?${key}`, { headers, body: { siteId } })
  const readSite = async () =>
    (await call(`GET /api/mobile/v2/user/context?${key}`, { headers })).data.site.id

  // A script names the path without "/api/mobile". It decides about one call here, so the second
  // move below gets through.
  await gateway.script({ call: 'POST /v4/users/activesite', status: 503 })
  expect(await move('saltmarsh-hospital')).toMatchObject({ status: 503 })
  expect(await readSite()).toBe('rivage-campus')

  // The move is accepted, yet the next read still tells of the former site. Only the read after
  // that shows the new one, which is why readSite is called twice.
  await gateway.script({ call: 'GET /v2/user/context', stale: true })
  expect(await move('saltmarsh-hospital')).toMatchObject({ status: 202 })
  expect(await readSite()).toBe('rivage-campus')
  expect(await readSite()).toBe('saltmarsh-hospital')
})

test('The mail for a forgotten password leads to a new one', async ({
  call,
  askForTokens,
  gateway,
}) => {
  const headers = {
    'ocp-apim-subscription-key': DSP_SUBSCRIPTION_KEY,
    origin: 'http://app.example',
  }
  const body = { email: signIn.username, code: 'Pirex' }
  await call(`POST /accounts/v1/account/password/send-reset-email?${accountKeys}`, {
    headers,
    body,
  })

  const [mail] = await gateway.getMails()
  const link = new URL(mail?.link ?? '')
  // The id is what follows the fixed part of the path: "/access/password_reset/abc" splits into ""
  // and "abc".
  const [, id = ''] = link.pathname.split('/access/password_reset/')
  const code = link.searchParams.get('code') ?? ''
  // A slash is changed by encoding, so this code shows whether the encoded form is understood:
  // searchParams.get has decoded it, and "/" goes back as "%2F".
  expect(code).toContain('/')

  const reset = { id, securityCode: encodeURIComponent(code), password: 'Sommer-2', code: 'Pirex' }
  const address = `PUT /accounts/v1/account/password/reset?${accountKeys}`
  expect(await call(address, { headers, body: reset })).toMatchObject({ status: 202 })
  // The same code a second time is refused. The old password must then fail as well, and the new
  // one work.
  expect(await call(address, { headers, body: reset })).toMatchObject({ status: 400 })
  expect(await askForTokens(signIn)).toMatchObject({ status: 400 })
  expect(await askForTokens({ ...signIn, password: 'Sommer-2' })).toMatchObject({ status: 200 })
})

/*
 * Follows a sign-in through its life: first login, renewal, refusal and log out, in one window or
 * two. The tests prepare the gateway with scripts, delays or a shifted clock, act in the page, and
 * then compare what it shows with the calls on record. A return after some time is played by
 * changing the kept end of the access token while a page is being left. Whatever prepares an
 * answer has to come before the step that asks for it.
 */
import type { Page } from '@playwright/test'
import { signIn } from './support/signIn.ts'
import { submitLogin } from './support/submitLogin.ts'
import { expect, test } from './support/test.ts'

/**
 * The login uses this call as well as each renewal. A count of 2 therefore means one login and one
 * renewal.
 */
const refresh = 'POST /v2/oauth/token'
/**
 * The name may stand in several places of a page, and a locator that matches more than one element
 * fails when it is expected to be visible.
 */
const siteName = (page: Page) => page.getByText('Rivage Campus').first()

/** Comes back when the access token has this many seconds left. */
const returnWith = async (page: Page, secondsLeft: number, path = '/home') => {
  // At the last moment: the page that is left must not renew it.
  await page.evaluate(
    validTill => {
      const change = () => localStorage.setItem('accessTokenValidTill', String(validTill))
      // Runs while goto leaves the page, so the next page finds the new value when it starts. With
      // -1 the token ended a second ago; with 4 it still holds, but not for long.
      window.addEventListener('pagehide', change)
    },
    Date.now() + secondsLeft * 1000,
  )
  await page.goto(path)
}

test('The first visit leads to the login, and from there home, one step after the other', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await page.goto('/')
  await expect(page.getByText('Hello 👋, please login to continue')).toBeVisible()
  await expect(page).toHaveURL('/access/login')
  // The match also checks the length: before the login, the list of geographies is the one thing
  // that is asked for.
  await expect.poll(() => gateway.getCalls()).toMatchObject([{ call: 'GET /v2/geolocations' }])
  const [geographies] = await gateway.getCalls()
  expect(geographies?.headers).not.toHaveProperty('authorization')

  await submitLogin(page, user)
  await expect(siteName(page)).toBeVisible()
  await expect.poll(() => gateway.getCalls('GET /v2/user/theme')).toHaveLength(1)

  const calls = await gateway.getCalls()
  // Leaves out the call for the geographies at index 0 and takes the six that follow.
  const steps = calls.slice(1, 7)
  expect(steps.map(({ call }) => call)).toEqual([
    'GET /v2/identity/context',
    refresh,
    'GET /v2/user/context',
    'GET /v2/site/availableservices',
    'GET /v2/notification/inapplist',
    'GET /v2/user/theme',
  ])
  expect(steps[1]).toMatchObject({ body: { scope: 'offline_access' } })
  expect(steps[1]?.headers).not.toHaveProperty('ocp-apim-subscription-key')
  // The slice shifts the index by one, so steps[index] is the step before: index 0 compares the
  // start of the token call with the end of the identity call. A step that has not ended counts as
  // infinity and fails the test.
  for (const [index, { startedAt }] of steps.slice(1).entries()) {
    expect(startedAt).toBeGreaterThanOrEqual(steps[index]?.endedAt ?? Number.POSITIVE_INFINITY)
  }
})

for (const [path, place] of [
  ['//faq?from=poster', '/faq?from=poster'],
  ['//evil.example/x', '/home'],
] as const) {
  test(`Whoever comes by the address ${path} gets to ${place}`, async ({
    page,
    baseURL,
    gateway,
  }) => {
    // The base address is put in front by hand. On its own, a path with two slashes at the start
    // would be read as the name of another host.
    await signIn(page, await gateway.addUser(), baseURL + path)
    await expect(page.getByRole('navigation')).toBeVisible()
    await expect(page).toHaveURL(place)
  })
}

test('A refused login says so, and one that failed can be tried again', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await signIn(page, { ...user, password: 'Welcome-2' })
  await expect(
    page.getByText('These credentials do not match in the chosen geography.'),
  ).toBeVisible()

  // Only the password is typed again, so the rest of the form must have outlived the refusal.
  await page.getByLabel('Password').fill(user.password)
  await gateway.script({ call: refresh, status: 500 })
  const login = page.getByRole('button', { name: 'Login' })
  await login.click()
  // Waits until the failed answer is on record. A second click before that could fall into the
  // first attempt.
  await expect.poll(async () => (await gateway.getCalls(refresh)).at(-1)?.status).toBe(500)
  await login.click()
  await expect(siteName(page)).toBeVisible()
})

test('An ending sign-in is renewed once, for all the calls of a page', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser())
  await expect(siteName(page)).toBeVisible()
  await returnWith(page, 4, '/sites')
  const getPictures = async () =>
    (await gateway.getCalls('GET /v2/image')).map(({ query }) => query.id)
  // The pictures of all three sites are awaited first, so that the calls compared below include
  // those that the page makes after its start.
  await expect.poll(getPictures).toEqual(expect.arrayContaining(['campus', 'hospital', 'camp']))

  const calls = await gateway.getCalls()
  const renewal = calls.findLastIndex(({ call }) => call === refresh)
  const tokens = calls.slice(renewal + 1).map(({ headers }) => headers.authorization)
  const token = await page.evaluate(() => localStorage.getItem('accessToken'))
  expect(await gateway.getCalls(refresh)).toHaveLength(2)
  // As a set, equal headers become one entry. A call after the renewal with the old token, or
  // without any, would add a second entry and fail.
  expect(new Set(tokens)).toEqual(new Set([`Bearer ${token}`]))
})

test('A refused renewal ends at the login page, once and for all', async ({ page, gateway }) => {
  await signIn(page, await gateway.addUser())
  await expect(siteName(page)).toBeVisible()
  // Each attempt is refused, not just the first, so an app that kept trying would show up in the
  // count below.
  await gateway.script({ call: refresh, status: 400, times: 'always' })
  await returnWith(page, -1)
  await expect(page.getByText('please login to continue')).toBeVisible()
  expect(await page.evaluate(() => localStorage.getItem('refreshToken'))).toBeNull()
  // Gives further attempts the time to appear before they are counted.
  await page.waitForLoadState('networkidle')
  expect(await gateway.getCalls(refresh)).toHaveLength(2)
})

test('Behind the login page of a hotel the app shows what it has, and signs nobody out', async ({
  page,
  context,
  gateway,
}) => {
  await signIn(page, await gateway.addUser())
  await expect(siteName(page)).toBeVisible()
  const backEnd = /\/api\/mobile\//
  // The answer is a success with a page of HTML, as a captive portal gives it, not an error
  // status. The header lets the app read it even if the back end has another origin.
  await context.route(backEnd, route =>
    route.fulfill({
      contentType: 'text/html',
      headers: { 'access-control-allow-origin': '*' },
      body: '<h1>Welcome to our hotel</h1>',
    }),
  )
  // The token has ended, so the app tries to renew it and gets HTML. That is no refusal by the
  // back end, and the user must stay signed in.
  await returnWith(page, -1)
  await expect(siteName(page)).toBeVisible()
  await page.goto('/sites')
  await expect(page.getByText('Something went wrong')).toBeVisible()

  await context.unroute(backEnd)
  // The list of sites loads without a new login, so the refresh token has been kept.
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(page.getByRole('button', { name: 'Saltmarsh Hospital' })).toBeVisible()
})

const hour = 3_600_000

// The clock of the gateway is moved, not that of the device: 5 * 3,600,000 makes 18,000,000
// milliseconds in either direction.
for (const offset of [-5 * hour, 5 * hour]) {
  test(`A device whose clock is wrong by ${offset / hour} hours keeps its user`, async ({
    page,
    gateway,
  }) => {
    const sites = page.getByRole('button', { name: 'Saltmarsh Hospital' })
    await gateway.setClock(offset)
    await signIn(page, await gateway.addUser(), '/sites')
    await expect(sites).toBeVisible()
    // One call is the login itself. A second one would mean that the app took the fresh token for
    // an ended one because the clocks differ.
    expect(await gateway.getCalls(refresh)).toHaveLength(1)

    // The token has ended, and only the back end knows.
    await gateway.setClock(offset + 2 * hour)
    await page.reload()
    await expect.poll(() => gateway.getCalls(refresh)).toHaveLength(2)
    await expect(sites).toBeVisible()
  })
}

test('Two windows that come back at once renew the sign-in once', async ({
  page,
  context,
  gateway,
}) => {
  await signIn(page, await gateway.addUser())
  await expect(siteName(page)).toBeVisible()
  // Keeps the renewal open for half a second, so that the second window needs a token while the
  // first is still waiting for it.
  await gateway.script({ call: refresh, delay: 500 })
  const other = await context.newPage()
  await Promise.all([returnWith(page, -1), other.goto('/sites')])
  await expect(other.getByRole('button', { name: 'Saltmarsh Hospital' })).toBeVisible()
  // One read belongs to the login and one to each returning window. Once there are three, both
  // windows have got past the renewal and the count below is final.
  await expect.poll(async () => (await gateway.getCalls('GET /v2/user/context')).length).toBe(3)
  expect(await gateway.getCalls(refresh)).toHaveLength(2)
})

test('A browser that can keep nothing still tells what became of a call', async ({
  page,
  gateway,
}) => {
  await page.addInitScript(() => {
    // Set before the app's own scripts run, and again on each load, so that no write by put
    // succeeds.
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('Full', 'QuotaExceededError')
    }
  })
  await signIn(page, await gateway.addUser())
  await expect(siteName(page)).toBeVisible()
})

test('Two windows share a sign-in: each goes on where it was, and both leave with it', async ({
  page,
  context,
  gateway,
}) => {
  // This window waits at the login with an address of its own. It has to be open before the other
  // one signs in, and must go on to its questions without being touched.
  const other = await context.newPage()
  await other.goto('/faq')
  await expect(other.getByLabel('Email')).toBeVisible()
  await signIn(page, await gateway.addUser(), '/sites')
  await expect(page).toHaveURL('/sites')
  await expect(other).toHaveURL('/faq')
  await expect(other.getByRole('link', { name: 'Getting here' })).toBeVisible()

  await page.goto('/logout')
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(other.getByText('please login to continue')).toBeVisible()
})

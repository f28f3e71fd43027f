/*
 * Follows the sign-in from the first visit to its end, by comparing the page with the calls that
 * the gateway recorded. The first test checks the order of the calls around a login, the second
 * what happens when the access token has run out. Both count or search calls to the token route,
 * which serves the password login as well as the renewal.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const refresh = 'POST /v2/oauth/token'

test('A first visit leads over the login to the home page, with one call after the other', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  await page.goto('/')
  await expect(page).toHaveURL('/access/login')
  await expect(page.getByText('Hello 👋, please login to continue')).toBeVisible()
  // Before the login there is exactly one call, and the next lines show that it carries no token.
  await expect.poll(() => gateway.getCalls()).toHaveLength(1)
  const [first] = await gateway.getCalls('GET /v2/geolocations')
  expect(first?.headers).not.toHaveProperty('authorization')

  await gateway.script({ call: refresh, status: 500 })
  await signIn(page, { ...user, password: 'Mistyped-1' })
  await page.getByRole('button', { name: 'Login' }).click()
  await expect(page.getByText('do not match in the chosen geography')).toBeVisible()
  await page.getByLabel('Password').fill(user.password)
  await page.getByRole('button', { name: 'Login' }).click()
  await expect(page).toHaveURL('/home')
  await expect(page.getByText('Rivage Campus').first()).toBeVisible()

  const calls = await gateway.getCalls()
  // Skips the failed attempts from above: the chain begins with the first token call that
  // succeeded.
  const start = calls.findIndex(({ call, status }) => call === refresh && status === 200)
  const chain = calls.slice(start, start + 5)
  expect(chain.map(({ call }) => call)).toEqual([
    refresh,
    'GET /v2/user/context',
    'GET /v2/site/availableservices',
    'GET /v2/notification/inapplist',
    'GET /v2/user/theme',
  ])
  expect(chain[0]).toMatchObject({ body: { grant_type: 'password', scope: 'offline_access' } })
  chain.reduce((before, next) => {
    // A call that hasn't ended counts as ending at infinity and fails the check. One that ends at
    // 120 lets the next start at 120 or later.
    expect(next.startedAt).toBeGreaterThanOrEqual(before.endedAt ?? Number.POSITIVE_INFINITY)
    return next
  })
})

test('A sign-in that ran out is renewed as soon as the back end is there again, or ends', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser())
  await expect(page).toHaveURL('/home')
  // Makes the token look long expired. It has to be followed by a `goto`, so that the app starts
  // with the changed value.
  const runOut = () => page.evaluate(() => localStorage.setItem('accessTokenValidTill', '0'))
  // The login itself took one token call, which is left out.
  const countRefreshes = async () => (await gateway.getCalls(refresh)).length - 1

  await runOut()
  await gateway.script({ call: refresh, status: 503, times: 2 })
  await page.goto('/faq')
  await expect(page.getByRole('link', { name: 'Getting here' })).toBeVisible()
  // Two answers with 503 and the one that went through make three.
  expect(await countRefreshes()).toBe(3)

  await runOut()
  await gateway.script({ call: refresh, status: 400, times: 'always' })
  await page.goto('/faq')
  await expect(page).toHaveURL('/access/login')
  expect(await page.evaluate(() => localStorage.getItem('refreshToken'))).toBeNull()
  // Just one more than before: a 400 is final and isn't tried again, though the script would
  // answer further calls too.
  expect(await countRefreshes()).toBe(4)
})

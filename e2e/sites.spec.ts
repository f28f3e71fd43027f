/*
 * Checks how a user's site changes, whether by a tap in the list, by a scanned or typed code, or
 * on another device. A change takes one call that sets the active site, and the app then reads the
 * user's context to learn where the user is. The tests make one of these two calls fail, hang, get
 * lost or answer with something old, and then look at the page, its address and its message. A
 * script has to be set before the tap or the reload whose call it should catch.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

test('A user goes to another site, and finds the way back among the last ones', async ({
  page,
  gateway,
}) => {
  const siteIds = ['rivage-campus', 'saltmarsh-hospital', 'mount-tarrin-camp']
  await signIn(page, await gateway.addUser({ siteIds }))
  await page.getByRole('link', { name: 'Rivage Campus' }).click()

  // Without `times` the script is used up by one call, so the same button works on the second tap.
  await gateway.script({ call: 'POST /v4/users/activesite', status: 403 })
  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page.getByRole('alert')).toHaveText('Something went wrong')
  await expect(page).toHaveURL('/sites')

  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page).toHaveURL('/home')
  await page.getByRole('link', { name: 'Saltmarsh Hospital' }).click()
  // The list has to match as a whole and in this order. The site that was just left moves up to
  // the recent ones, and the new one stays among the others.
  await expect(page.getByRole('main').getByRole('heading')).toHaveText([
    'Recently visited',
    'Rivage Campus',
    'All other sites',
    'Saltmarsh Hospital',
    'Mount Tarrin Camp',
  ])
})

test('A site that is chosen on another device becomes that of all windows here', async ({
  page,
  context,
  gateway,
}) => {
  const user = await gateway.addUser()
  await signIn(page, user, '/services')
  await expect(page.getByRole('link', { name: 'Stamps' })).toBeVisible()
  // A second window of the same context shares the storage with the first, which is how a change
  // can reach it.
  const questions = await context.newPage()
  await questions.goto('/faq')
  await expect(questions.getByRole('link', { name: 'Getting here' })).toBeVisible()

  const site = { id: 'saltmarsh-hospital', name: 'Saltmarsh Hospital' }
  // The account's own context with only the site replaced, so that nothing else can cause what
  // follows.
  const body = { ...user.context, site }
  await gateway.script({ call: 'GET /v2/user/context', body, times: 'always' })
  await page.reload()
  // Stamps are offered at the first site and not at the second, so the missing link shows that the
  // new context has arrived.
  await expect(page.getByRole('link', { name: 'Stamps' })).toBeHidden()
  const getAskedSites = async () =>
    (await gateway.getCalls('GET /v1/content/faq')).map(({ query }) => query.siteId)
  // Only the first window was reloaded. The second call for the questions therefore comes from the
  // other window, which noticed the change by itself and stayed where it was.
  await expect.poll(getAskedSites).toEqual(['rivage-campus', site.id])
  await expect(questions).toHaveURL('/faq')
})

test('Who has chosen a site on another device is not asked for one again', async ({
  page,
  gateway,
}) => {
  const user = await gateway.addUser()
  const call = 'GET /v2/user/context'
  // The context has no site while the account itself does. Clearing the script later is thus the
  // same as a choice made elsewhere.
  await gateway.script({ call, body: { ...user.context, site: null }, times: 'always' })
  await signIn(page, user, '/home')
  await expect(page).toHaveURL('/sites')
  await expect(page.getByRole('button', { name: 'Saltmarsh Hospital' })).toBeVisible()
  await gateway.clearScripts()
  // Loads the app anew at the address that led to the list before; this time it has to stay there.
  await page.goto('/home')
  await expect(page.getByRole('link', { name: 'Rivage Campus' })).toBeVisible()
  await expect(page).toHaveURL('/home')
})

test('Who goes to another site does not wait for an earlier call that hangs', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/sites')
  await expect(page.getByRole('button', { name: 'Saltmarsh Hospital' })).toBeVisible()
  // Set after the list has appeared and before the reload, so that it is the reload's call that
  // hangs for 15 seconds. The tap below must not wait for it.
  await gateway.script({ call: 'GET /v2/user/context', delay: 15_000 })
  await page.reload()
  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page.getByRole('link', { name: 'Saltmarsh Hospital' })).toBeVisible()
})

test('After a change that broke off, the app finds out at which site the user is', async ({
  page,
  gateway,
}) => {
  const call = 'GET /v2/user/context'
  const siteIds = ['rivage-campus', 'saltmarsh-hospital']
  await signIn(page, await gateway.addUser({ siteIds }))
  await page.getByRole('link', { name: 'Rivage Campus' }).click()
  // The call that changes the site isn't scripted and goes through. Only reading the context
  // fails, which leaves the app without knowledge of the outcome.
  await gateway.script({ call, status: 500, times: 'always' })
  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page.getByRole('alert')).toContainText('we don’t know yet whether it worked')
  await page.getByRole('link', { name: 'Home' }).click()
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible()

  await gateway.clearScripts()
  // With the scripts gone, the reload reads the real context, and that already has the new site.
  await page.reload()
  await expect(page.getByRole('link', { name: 'Saltmarsh Hospital' })).toBeVisible()
})

test('Who is still at the old site after a change stays on the page, and hears of it', async ({
  page,
  gateway,
}) => {
  const siteIds = ['rivage-campus', 'saltmarsh-hospital']
  await signIn(page, await gateway.addUser({ siteIds }), '/sites')
  await expect(page.getByRole('button', { name: 'Saltmarsh Hospital' })).toBeVisible()
  // Here the context can be read, but twice it still names the old site. The app must not take the
  // change as done then, nor leave the list.
  await gateway.script({ call: 'GET /v2/user/context', stale: true, times: 2 })
  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page.getByRole('alert')).toContainText('we don’t know yet whether it worked')
  await expect(page).toHaveURL('/sites')
  await expect(page.getByRole('button', { name: 'Saltmarsh Hospital' })).toBeVisible()
})

test('A change of the site whose answer was lost counts', async ({ page, gateway }) => {
  await signIn(page, await gateway.addUser(), '/sites')
  // The back end carries out the change, but its answer doesn't arrive. The app has to find out
  // from the context that it worked.
  await gateway.script({ call: 'POST /v4/users/activesite', lost: true })
  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page.getByRole('link', { name: 'Saltmarsh Hospital' })).toBeVisible()
  await expect(page).toHaveURL('/home')
})

test('Who has no site to choose from scans one, or types its code', async ({ page, gateway }) => {
  // Without a site and without any to choose from, the app begins to scan by itself, which is why
  // the refusal shows up before anything is tapped.
  await signIn(page, await gateway.addUser({ context: { site: null, theme: null }, siteIds: [] }))
  const alert = page.getByRole('alertdialog', { name: 'Site not found' })
  await expect(alert).toContainText('This QR code has not been recognized')
  await alert.getByRole('button', { name: 'Ok' }).click()

  await page.getByRole('button', { name: 'Add site with code' }).click()
  // Typed on the keyboard and not into a field, so this passes only if the field has the focus
  // once it opens.
  await page.keyboard.type('saltmarsh')
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL('/home')
  await expect(page.getByRole('link', { name: 'Saltmarsh Hospital' })).toBeVisible()
})

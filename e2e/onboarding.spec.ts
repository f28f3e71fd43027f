/*
 * A user without contract or site signs in and joins a site by typed code, by scanned code or from
 * the list. Joining posts the active site, reads the user's context until it names the site, and
 * then renews the token. The tests make these steps late, refused or lost through the gateway, and
 * check that the user either arrives or can choose again.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const newcomer = { context: { contract: null, site: null, theme: null }, siteIds: [] }

test('A user without contract joins a site by its code', async ({ page, gateway }) => {
  await signIn(page, await gateway.addUser(newcomer))
  await expect(page.getByRole('heading', { name: 'Chose your location for start' })).toBeVisible()
  await page.getByRole('button', { name: "Let's go" }).click()
  await page.getByRole('button', { name: 'Add site with code' }).click()

  const dialog = page.getByRole('dialog', { name: 'Add site with code' })
  // Typed without picking a field, so this also requires the dialog to have put the focus into its
  // input.
  await page.keyboard.type('riviera')
  await dialog.getByRole('button', { name: 'Validate' }).click()
  const message = dialog.getByText('This code is not valid in the selected geography')
  await expect(message).toBeVisible()
  // The message has to go as soon as the code changes, before it is validated again.
  await dialog.getByLabel('Enter site code').fill('rivage')
  await expect(message).toBeHidden()

  // The back end takes a moment before it names the new site.
  await gateway.script({ call: 'GET /v2/user/context', stale: true })
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL('/home')
  await expect(page.getByRole('link', { name: 'Rivage Campus' })).toBeVisible()

  const calls = (await gateway.getCalls()).map(({ call }) => call)
  // Starts at the joining call, which leaves out the context and token calls of the sign-in. The
  // context is read twice because the first answer is stale, and the token is renewed only after
  // the second.
  const steps = calls.slice(calls.indexOf('POST /v4/users/activesite'))
  expect(steps.filter(call => /context|activesite|token/.test(call))).toEqual([
    'POST /v4/users/activesite',
    'GET /v2/user/context',
    'GET /v2/user/context',
    'POST /v2/oauth/token',
  ])
})

test('A scanned code leads to its site, or says why not', async ({ page, gateway }) => {
  await signIn(page, await gateway.addUser(newcomer))
  await page.getByRole('button', { name: "Let's go" }).click()
  const scan = page.getByRole('button', { name: 'Add site with QR Scanner' })
  await scan.click()
  const alert = page.getByRole('alertdialog', { name: 'Site not found' })
  await expect(alert).toContainText('This code is not valid in the selected geography')
  await alert.getByRole('button', { name: 'Ok' }).click()

  const match = { contract: { id: 'europe' }, site: { id: 'saltmarsh-hospital' } }
  // The first scan was turned down without a script. This answer lets the same scan succeed, so
  // what differs is the gateway's reply and not the code.
  await gateway.script({ call: 'GET /v4/registrations/codes', status: 200, body: match })
  await scan.click()
  await expect(page.getByRole('link', { name: 'Saltmarsh Hospital' })).toBeVisible()
  const [lookUp] = await gateway.getCalls('GET /v4/registrations/codes')
  expect(lookUp?.query.code).toBe('table 7')
})

test('A site that could not be joined leaves the choice open', async ({ page, gateway }) => {
  // Has to be in place before the list of sites is first asked for; the retry then gets the
  // ordinary answer.
  await gateway.script({ call: 'GET /v3/public/available-sites', status: 500 })
  await signIn(page, await gateway.addUser(newcomer))
  await page.getByRole('button', { name: "Let's go" }).click()
  await page.getByRole('button', { name: 'Retry' }).click()

  await gateway.script({ call: 'POST /v4/users/activesite', status: 403 })
  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page.getByRole('alert')).toHaveText('Something went wrong')
  await page
    .getByRole('listitem')
    .filter({ hasText: 'Saltmarsh Hospital' })
    .getByRole('link', { name: 'See details' })
    .click()
  await expect(page.getByText('2 Harbour Walk, Bristol')).toBeVisible()
  // The script for the list's button has been used up by that attempt, so the page with the
  // details needs its own refusal. The third attempt, after going back and forward, has none and
  // succeeds.
  await gateway.script({ call: 'POST /v4/users/activesite', status: 403 })
  await page.getByRole('button', { name: 'Select this site' }).click()
  await expect(page.getByRole('alert')).toHaveText('Something went wrong')
  await page.goBack()
  await expect(page.getByRole('button', { name: 'Rivage Campus' })).toBeVisible()
  await page.goForward()
  await page.getByRole('button', { name: 'Select this site' }).click()
  await expect(page).toHaveURL('/home')
  await page.goBack()
  // The site is now a link, as on the home page, and no longer a button to choose it: going back
  // does not reopen the choice.
  await expect(page.getByRole('link', { name: 'Saltmarsh Hospital' })).toBeVisible()
})

test('A first site that the back end is slow to name may yet become that of the user', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(newcomer))
  await page.getByRole('button', { name: "Let's go" }).click()
  // In the first test one stale answer was made good by a second read. Here both reads are stale,
  // so the app has to admit its doubt instead of reporting a failure.
  await gateway.script({ call: 'GET /v2/user/context', stale: true, times: 2 })
  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page.getByRole('alert')).toContainText('we don’t know yet whether it worked')
})

test('Who joins a site while the line breaks is there, as soon as the back end says so', async ({
  page,
  gateway,
}) => {
  const call = 'POST /v4/users/activesite'
  await signIn(page, await gateway.addUser(newcomer))
  await page.getByRole('button', { name: "Let's go" }).click()
  // The gateway answers 504 at once but carries the call out 5 seconds later, so the first attempt
  // ends in doubt.
  await gateway.script({ call, status: 504, late: 5000 })
  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page.getByRole('alert')).toContainText('we don’t know yet whether it worked')
  // Here the joining takes effect and its answer goes missing, so the app can learn of the success
  // only by asking for the context.
  await gateway.script({ call, lost: true })
  await page.getByRole('button', { name: 'Saltmarsh Hospital' }).click()
  await expect(page).toHaveURL('/home')
  const calls = (await gateway.getCalls()).map(({ call }) => call)
  // Looks from the last joining call onwards: the token has to be renewed even though that call
  // was never answered.
  expect(calls.slice(calls.lastIndexOf(call))).toContain('POST /v2/oauth/token')
})

/*
 * These tests check what passes from one sign-in to the next, in one window or in two that share
 * their storage. They hold back or refuse calls through the gateway's scripts, set the token's
 * expiry in localStorage, and then let a user log out or sign in again. Moving with goTo keeps
 * requests and memory alive, while page.goto and reload start the app afresh, and several tests
 * depend on that difference.
 */
import type { Page } from '@playwright/test'
import { goToProvider } from './support/goToProvider.ts'
import { signIn } from './support/signIn.ts'
import { submitLogin } from './support/submitLogin.ts'
import { expect, test } from './support/test.ts'

const refresh = 'POST /v2/oauth/token'
const change = 'POST /v2/user/password'

/** Without loading the page anew, which would end all that is under way. */
const goTo = (page: Page, path: string) =>
  page.evaluate(path => history.pushState(null, '', path), path)

/**
 * The new password goes in twice, as the form asks. Labels match by substring and without regard
 * to case, so without exact the second locator could also find the field for re-typing.
 */
const fillForm = async (page: Page, oldPassword: string) => {
  await page.getByLabel('Your old password').fill(oldPassword)
  await page.getByLabel('Type in your new password *', { exact: true }).fill('Sommer-27')
  await page.getByLabel('Re-type in your new password').fill('Sommer-27')
}

// With -1 second left the token has already run out, so the click first needs a renewal; that is
// held back, and no password change may follow it. With 3600 seconds left the change goes out at
// once and is itself held back, so one call is right.
for (const { what, held, secondsLeft, count } of [
  { what: 'waits for a renewed sign-in is not sent', held: refresh, secondsLeft: -1, count: 0 },
  { what: 'is on its way stays theirs', held: change, secondsLeft: 3600, count: 1 },
]) {
  test(`After a logout, what ${what}, and the next user hears nothing of it`, async ({
    page,
    gateway,
  }) => {
    const [user, next] = [await gateway.addUser(), await gateway.addUser()]
    await signIn(page, user, '/account/password_change')
    await fillForm(page, user.password)
    // Scripted after the sign-in and just before the click, so that the delay meets the call that
    // the click causes. The 4 seconds leave time to log out and sign in as the next user.
    await gateway.script({ call: held, delay: 4000 })
    await page.evaluate(
      validTill => localStorage.setItem('accessTokenValidTill', String(validTill)),
      Date.now() + secondsLeft * 1000,
    )
    await page.getByRole('button', { name: 'Change password' }).click()
    await expect.poll(async () => (await gateway.getCalls(held)).at(-1)?.endedAt).toBeUndefined()

    await goTo(page, '/logout')
    await page.getByRole('button', { name: 'Log out' }).click()
    await submitLogin(page, next)
    await expect(page).toHaveURL('/home')
    // The late answer has to be in before the checks below mean anything. Until then the page
    // would be at /home and the password unchanged, whatever that answer is going to do.
    const hasAnswered = async () => (await gateway.getCalls(held)).every(call => call.endedAt)
    await expect.poll(hasAnswered).toBe(true)
    await page.waitForLoadState('networkidle')
    await expect(page).toHaveURL('/home')
    expect(await gateway.getCalls(change)).toHaveLength(count)
    // Compares with the user as addUser returned it: a change sent with the wrong sign-in would
    // show here.
    expect((await gateway.getUser(next)).password).toBe(next.password)
  })
}

test('Who has sent nothing is not told that it may have arrived', async ({ page, gateway }) => {
  const [user, next] = [await gateway.addUser(), await gateway.addUser()]
  await signIn(page, user, '/account/password_change')
  await fillForm(page, user.password)
  await gateway.script({ call: change, delay: 4000 })
  await page.getByRole('button', { name: 'Change password' }).click()
  // The call must have reached the gateway before the reload breaks it off, or its outcome would
  // not be in doubt for the first user.
  await expect.poll(() => gateway.getCalls(change)).toHaveLength(1)
  await goTo(page, '/home')
  await page.reload()

  await goTo(page, '/logout')
  await page.getByRole('button', { name: 'Log out' }).click()
  await submitLogin(page, next)
  await expect(page).toHaveURL('/home')
  await goTo(page, '/account/password_change')
  await expect(page.getByLabel('Your old password')).toBeVisible()
  // A check for a count of 0 passes at once, even if the message is about to appear. The pause
  // gives it half a second to do so.
  await page.waitForTimeout(500)
  await expect(page.getByText('we don’t know yet whether it worked')).toHaveCount(0)
})

test('Who signs in late in one window has the others leave what the last user was writing', async ({
  page,
  context,
  gateway,
}) => {
  // This window stops at the provider's password field while the other window signs in as somebody
  // else. The password is kept for finishing later.
  const password = await goToProvider(page, gateway, 'late@nelts.example')

  const other = await context.newPage()
  await signIn(other, await gateway.addUser(), '/feedback')
  await other.getByRole('button', { name: 'Complaint' }).click()
  await other.getByRole('main').getByRole('button', { name: 'Catering', exact: true }).click()
  await other.getByLabel('Comment').fill('Cold.')
  await page.getByLabel('Password').fill(password)
  await page.getByRole('button', { name: 'Sign in' }).click()
  await expect(page).toHaveURL('/home')
  // Nothing is done in the other window here: it has to notice the new sign-in by itself.
  await expect(other).toHaveURL('/home')
  // A full load would empty the window's memory anyway. Without one, the comment can be gone only
  // because the app dropped it.
  await goTo(other, '/feedback')
  // Waits until the form is drawn, as the text would also be absent from a page that is still
  // empty.
  await expect(other.getByRole('button', { name: 'Complaint' })).toBeVisible()
  await expect(other.getByText('Cold.')).toHaveCount(0)
})

// Each leave function runs inside the page through page.evaluate, so it can use the page's globals
// but no variables of this file.
for (const { what, leave, path } of [
  { what: 'a logout', leave: () => localStorage.clear(), path: '/access/login' },
  {
    what: 'somebody else has signed in',
    leave: () => localStorage.setItem('tokenOwner', 'somebody else'),
    path: '/home',
  },
]) {
  test(`After ${what}, no page of the last user comes back from the browser's memory`, async ({
    page,
    gateway,
  }) => {
    /** Says whether the page shows until the next one is there. */
    const goBack = () =>
      page.evaluate(() => {
        // Stands in for a return from the back/forward cache, which browsers mark with persisted.
        // dispatchEvent calls its listeners before it returns, so the visibility read next already
        // shows what they did.
        dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }))
        return document.body.checkVisibility()
      })
    await signIn(page, await gateway.addUser(), '/faq')
    await expect(page.getByRole('link', { name: 'Getting here' })).toBeVisible()
    // The counterpart to the check below: as long as the same user is signed in, the page stays
    // visible and at its address.
    expect(await goBack()).toBe(true)
    await page.waitForLoadState('networkidle')
    await expect(page).toHaveURL('/faq')
    await page.evaluate(leave)
    expect(await goBack()).toBe(false)
    await expect(page).toHaveURL(path)
  })
}

test('Where the sign-in of another has ended, people start at home, unless they opened a page themselves', async ({
  page,
  gateway,
}) => {
  const path = '/service_request/request-6/details'
  const ended = page.getByText('Your session has ended')
  // The home page would ask for the list of requests itself.
  await signIn(page, await gateway.addUser(), '/faq')
  await expect(page.getByRole('link', { name: 'Getting here' })).toBeVisible()
  await gateway.script({ call: refresh, status: 400 })
  await gateway.script({ call: 'GET /v2/servicerequest/list', status: 401 })
  // The path is reached from within the app, not opened by an address. That is why the different
  // user who signs in next lands at /home.
  await goTo(page, path)
  await expect(ended).toBeVisible()
  await submitLogin(page, await gateway.addUser())
  await expect(page).toHaveURL('/home')

  // Without the app, so that no other page has its renewal refused.
  await page.goto('/staticwebapp.config.json')
  await gateway.script({ call: refresh, status: 400 })
  // The value is a time in milliseconds, so 1 lies far in the past and the next load has to renew
  // the sign-in. The file opened above has the app's origin, and so shares its localStorage.
  await page.evaluate(() => localStorage.setItem('accessTokenValidTill', '1'))
  // This time the address itself is opened, and the next user is led to it after signing in.
  await page.goto(path)
  await expect(ended).toBeVisible()
  await submitLogin(page, await gateway.addUser())
  await expect(page).toHaveURL(path)
})

test('After a sign-in that has ended, each window goes back to its own page', async ({
  page,
  context,
  gateway,
}) => {
  const ended = 'Your session has ended'
  const user = await gateway.addUser()
  await signIn(page, user, '/faq')
  await expect(page.getByRole('link', { name: 'Getting here' })).toBeVisible()
  const other = await context.newPage()
  await other.goto('/contacts')
  await expect(other).toHaveURL('/contacts')
  await gateway.script({ call: refresh, status: 400 })
  await gateway.script({ call: 'GET /v2/servicerequest/list', status: 401 })
  await goTo(page, '/service_request')
  await expect(page.getByText(ended)).toBeVisible()
  // The other window made no refused call, and still has to show that the session has ended.
  await expect(other.getByText(ended)).toBeVisible()
  // The same user signs in again, unlike in the test before, so both windows may keep their pages.
  await submitLogin(page, user)
  await expect(page).toHaveURL(/\/service_request/)
  await expect(other).toHaveURL('/contacts')
})

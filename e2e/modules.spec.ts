/*
 * Checks what the app can do from what the browser has kept: start before the back end answers,
 * open without a network, and change to a new version. Most of this rests on a service worker, so
 * a test first makes a visit and waits until its files are kept, and only then slows, cuts or
 * changes the server. The other tests deal with addresses that lead nowhere, the licence files and
 * browsers that are too old.
 */
import type { BrowserContext, Page } from '@playwright/test'
import type { GatewayClient } from './support/createGatewayClient.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'
import { untilKept } from './support/untilKept.ts'

// The offline visits and the change of version below cannot work without a service worker.
test.use({ serviceWorkers: 'allow' })

const questions = (page: Page) => page.getByRole('link', { name: 'Getting here' })

/** Signs in, reads what questions there are, and closes the app. */
const visit = async (page: Page, gateway: GatewayClient) => {
  await signIn(page, await gateway.addUser(), '/faq')
  await expect(questions(page)).toBeVisible()
  // The page must not close earlier: the later visits live on what this one has stored.
  await untilKept(page)
  await page.close()
}

const open = async (context: BrowserContext, path: string) => {
  const page = await context.newPage()
  await page.goto(path)
  return page
}

test('An address that leads nowhere leads home, and one of a missing service says so', async ({
  page,
  gateway,
}) => {
  await gateway.setSettings({ SERVICES: '{"serviceConfiguration":["Event"]}' })
  await signIn(page, await gateway.addUser(), '/faq')
  await expect(page.getByText('not available on this site')).toBeVisible()
  // The address of the missing service must not be remembered, or it could lead the user back
  // there later.
  expect(await page.evaluate(() => sessionStorage.getItem('returnUrl'))).toBeNull()
  await page.getByRole('button', { name: 'Go to home' }).click()
  await expect(page).toHaveURL('/home')

  await page.goto('/nowhere')
  await expect(page).toHaveURL('/home')
  await page.goto('/access/password_reset/success')
  await expect(page.getByText('successfully changed')).toBeVisible()
})

test('Who comes back sees the site and its questions before the back end answers', async ({
  page,
  context,
  gateway,
}) => {
  await visit(page, gateway)
  // Remembers how many calls the first visit made, so that only later ones are looked at.
  const { length } = await gateway.getCalls()
  await gateway.script({ call: '*', delay: 10_000, times: 'always' })

  const home = await open(context, '/home')
  await expect(home.getByText('Rivage Campus').first()).toBeVisible()
  await expect(home.getByRole('navigation').getByRole('link', { name: 'Requests' })).toBeVisible()
  await expect(questions(await open(context, '/faq'))).toBeVisible()

  const calls = (await gateway.getCalls()).slice(length)
  // A call without an end is still waiting. None of the new ones may have been answered by now, so
  // everything seen above came from the browser's own store.
  expect(calls.filter(({ endedAt }) => endedAt)).toEqual([])
})

test('Without a network every page opens by its address, and goes on when there is one', async ({
  page,
  context,
  gateway,
}) => {
  await visit(page, gateway)
  await context.setOffline(true)

  const home = await open(context, '/home')
  await expect(home.getByText('Rivage Campus').first()).toBeVisible()
  const category = await open(context, '/faq/3')
  await expect(category.getByText('Where can I park my bicycle?')).toBeVisible()
  // This address is left to the network, and its failure also shows that the browser is really
  // offline.
  await expect(category.goto('/.auth/me')).rejects.toThrow('ERR_INTERNET_DISCONNECTED')

  await context.setOffline(false)
  // By then the answers of the last visit are out of date.
  await home.clock.setSystemTime(Date.now() + 180_000)
  await home.goto('/faq')
  await expect.poll(() => gateway.getCalls('GET /v1/content/faq')).toHaveLength(2)
})

test('A new version comes when all pages of the old one are closed', async ({
  page,
  context,
  gateway,
}) => {
  await page.goto('/')
  await untilKept(page)
  // Only a page that was opened since then holds on to its version.
  await page.reload()
  await gateway.setSettings({ APP_NAME: 'Orlan' })
  // The browser looks by itself, but takes its time.
  await page.evaluate(async () => {
    const registration = await navigator.serviceWorker.ready
    await registration.update()
  })
  const isWaiting = () =>
    page.evaluate(async () => {
      const registration = await navigator.serviceWorker.ready
      return registration.waiting !== null
    })
  // The new worker is installed but not in charge. Reloading before that would not show that the
  // old version holds on.
  await expect.poll(isWaiting).toBe(true)
  await page.reload()
  await expect(page).toHaveTitle(/Pirex$/)

  // The last page of the old version goes, which lets the waiting worker take over.
  await page.close()
  // The change takes a moment, so this is tried again until it succeeds. Each try closes its page
  // before it looks at the title, because a page left open could hold on to the old version.
  await expect(async () => {
    const next = await open(context, '/')
    const title = await next.title()
    await next.close()
    expect(title).toMatch(/Orlan$/)
  }).toPass()
})

test('The build names the licences of its libraries, and phones don’t keep them', async ({
  page,
}) => {
  await page.goto('/')
  await untilKept(page)
  for (const [path, library] of [
    ['/licenses.md', 'react-dom'],
    ['/sw.licenses.md', 'workbox-core'],
  ] as const) {
    // This function runs in the page, so it can use its argument and what the browser offers, but
    // nothing from the test around it.
    const read = async (address: string) => {
      // Searches all caches, and ignores the query so that a copy stored under an address with a
      // revision is found too.
      const kept = await caches.match(address, { ignoreSearch: true })
      const response = await fetch(address)
      return { isKept: kept !== undefined, text: await response.text() }
    }
    const { isKept, text } = await page.evaluate(read, path)
    expect(isKept).toBe(false)
    expect(text).toContain(`## ${library}`)
  }
})

for (const [userAgent, reason] of [
  ['MSIE 10.0', 'For your security, Internet Explorer is not supported.'],
  ['Firefox/60.0', 'Your browser is not supported.'],
] as const) {
  test(`${userAgent} is told where to find a newer browser`, async ({ page }) => {
    // Runs before the page's own scripts, which therefore see the old browser's name from the
    // start.
    await page.addInitScript(name => {
      Object.defineProperty(navigator, 'userAgent', { value: name })
      // It refuses the script that says so.
      Object.defineProperty(window, 'isModern', { value: undefined })
    }, userAgent)
    await page.goto('/')
    await expect(page.getByText(reason)).toBeVisible()
    await expect(page.getByRole('link', { name: 'Download Mozilla Firefox' })).toBeVisible()
  })
}

/*
 * Checks that the app starts from what a device has kept, even if that is damaged, outdated or not
 * allowed at all. Most of it rests on the service worker and its caches, and on records in
 * IndexedDB. `visit` first brings a device to the point where everything is kept; a test then
 * spoils one part and opens the app again.
 */
import type { Page } from '@playwright/test'
import type { GatewayClient } from './support/createGatewayClient.ts'
import { signIn } from './support/signIn.ts'
import { submitLogin } from './support/submitLogin.ts'
import { expect, test } from './support/test.ts'
import { untilKept } from './support/untilKept.ts'

test.use({ serviceWorkers: 'allow' })

const site = (page: Page) => page.getByText('Rivage Campus').first()
const questions = (page: Page) => page.getByRole('link', { name: 'Getting here' })

/** Signs in, reads what questions there are, and waits until the device could start the app. */
const visit = async (page: Page, gateway: GatewayClient) => {
  await signIn(page, await gateway.addUser(), '/faq')
  await expect(questions(page)).toBeVisible()
  await untilKept(page)
}

/** Runs in the page. */
const damage = async ([key, fields]: [key: string, fields: object]) => {
  // Turns a database request into a promise. It handles success only, so a request that fails
  // never settles and the test runs into its timeout. It is defined inside since a function that
  // is sent to the page can't reach anything around it.
  const finish = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>(resolve => {
      request.onsuccess = () => resolve(request.result)
    })
  const database = await finish(indexedDB.open('local_state'))
  const entries = database.transaction('entries', 'readwrite').objectStore('entries')
  // Read and written in one transaction. Nothing else may be awaited between the two, or the
  // transaction would close before the `put`.
  const entry = await finish(entries.get(key))
  // Replaces whole top-level fields: `services` becomes `{ list: 5 }` and loses whatever else was
  // in it.
  Object.assign(entry.data, fields)
  await finish(entries.put(entry, key))
}

// Both records can still be read, but hold values of the wrong type: a number as the list, and
// null as a category.
for (const [path, key, fields, content] of [
  ['/home', 'Core', { services: { list: 5 } }, site],
  ['/faq', 'Faq', { categories: [null] }, questions],
] as const) {
  test(`Somebody whose record of ${key} is damaged stays signed in`, async ({
    page,
    context,
    gateway,
  }) => {
    await visit(page, gateway)
    await page.evaluate(damage, [key, fields] as [string, object])
    // The next page has to start from the stored record, and the old one must not write over it
    // meanwhile.
    await page.close()
    const next = await context.newPage()
    await next.goto(path)
    await expect(content(next)).toBeVisible()
  })
}

test('A release that shows nothing is gone as soon as there is a better one', async ({
  page,
  context,
  gateway,
}) => {
  await visit(page, gateway)
  await page.evaluate(async () => {
    for (const name of await caches.keys()) {
      const cache = await caches.open(name)
      for (const request of await cache.keys()) {
        if (!request.url.includes('/assets/index-')) continue
        const headers = { 'content-type': 'text/javascript' }
        // Stored under the same request, so the cache hands out a script that throws in place of
        // the app's entry file.
        await cache.put(request, new Response('throw new Error("broken")', { headers }))
      }
    }
  })
  await page.close()
  const next = await context.newPage()
  await next.goto('/home')
  await expect(site(next)).toBeVisible()
  await untilKept(next)
})

test('Who lets the browser keep nothing is told so', async ({ page }) => {
  await page.addInitScript(() => {
    // Reading the property is enough to throw, as in a browser that blocks storage. An init script
    // runs before the page's own ones, so the app never sees the real objects.
    const get = () => {
      throw new DOMException('Access is denied for this document.', 'SecurityError')
    }
    for (const name of ['localStorage', 'sessionStorage', 'indexedDB', 'caches']) {
      Object.defineProperty(window, name, { get })
    }
  })
  await page.goto('/')
  await expect(page.getByText('Your browser keeps no data for this site')).toBeVisible()
})

test('A device keeps no release that has gone while it was loaded', async ({ page, context }) => {
  const gone = '**/assets/Faq-*.js'
  // The missing file is answered with a page and status 200, so the status alone doesn't give it
  // away.
  await context.route(gone, route => route.fulfill({ contentType: 'text/html', body: '<html>' }))
  // Begins to listen before the `goto` and is awaited after it; otherwise the request could be
  // over before anybody listens.
  const refusal = context.waitForEvent('requestfinished', request => /Faq-.*js/.test(request.url()))
  const getWorkers = () =>
    page.evaluate(async () => (await navigator.serviceWorker.getRegistrations()).length)
  await page.goto('/')
  // Zero registrations would also be found before any worker has been registered, so the bad
  // answer has to come first.
  await refusal
  // A busy machine first ends what the worker still loads.
  await expect.poll(getWorkers, { timeout: 30_000 }).toBe(0)
  await context.unroute(gone)
  await page.reload()
  await untilKept(page)
})

test('A release during a first visit costs whoever meets it one tap', async ({ page, gateway }) => {
  const user = await gateway.addUser()
  await page.goto('/faq')
  // The form must be there before the route is set, so that only files loaded later are missing.
  await expect(page.getByLabel('Email')).toBeVisible()
  // From now on, until the page comes anew, the host has other files and another index page.
  await page.route(/./, async route => {
    const request = route.request()
    // Calls to other origins are left alone; only the page's own host has changed.
    if (!request.url().startsWith(new URL(page.url()).origin)) return route.fallback()
    // Loading the page anew ends the exchange: the route is taken off first, so that the new page
    // and its files come from the real host.
    if (request.isNavigationRequest()) await page.unroute(/./)
    if (request.isNavigationRequest()) return route.fallback()
    return route.fulfill({ contentType: 'text/html', body: '<!doctype html>' })
  })
  await submitLogin(page, user)
  // The one tap. Without signing in again, it leads to the questions.
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect(questions(page)).toBeVisible()
})

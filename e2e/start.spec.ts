import type { BrowserContext, Page } from '@playwright/test'
import type { GatewayClient } from './support/createGatewayClient.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'
import { untilKept } from './support/untilKept.ts'

/** Signs in, and waits until the device could start the app by itself. */
const visit = async (page: Page, gateway: GatewayClient) => {
  await signIn(page, await gateway.addUser())
  await expect(page.getByText('Rivage Campus').first()).toBeVisible()
  await untilKept(page)
}

const openHome = async (context: BrowserContext) => {
  const page = await context.newPage()
  await page.goto('/home')
  await expect(page.getByText('Rivage Campus').first()).toBeVisible()
  await untilKept(page)
}

/** Runs in the page. */
const damageServices = async (services: unknown) => {
  const finish = <Result>(request: IDBRequest<Result>) =>
    new Promise<Result>(resolve => {
      request.onsuccess = () => resolve(request.result)
    })
  const database = await finish(indexedDB.open('local_state'))
  const entries = database.transaction('entries', 'readwrite').objectStore('entries')
  const entry = await finish(entries.get('Core'))
  entry.data.services = services
  await finish(entries.put(entry, 'Core'))
}

for (const services of [null, { list: 5 }]) {
  test(`A record of services damaged to ${JSON.stringify(services)} signs nobody out`, async ({
    page,
    context,
    gateway,
  }) => {
    await visit(page, gateway)
    await page.evaluate(damageServices, services)
    await page.close()
    await openHome(context)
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
        await cache.put(request, new Response('throw new Error("broken")', { headers }))
      }
    }
  })
  await page.close()
  await openHome(context)
})

test('Who lets the browser keep nothing is told so', async ({ page }) => {
  await page.addInitScript(() => {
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

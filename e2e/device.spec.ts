/*
 * Makes the browser's storage slow or full by replacing methods of IndexedDB, and checks that the
 * cart and the payment cope. holdStorage and limitRoom both return a function with which the test
 * works the storage from outside. Both must be in place early: the first acts on pages loaded
 * after it, the second on the worker script when that is requested.
 */
import type { Page } from '@playwright/test'
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

declare global {
  interface Window {
    freeStorage: () => void
  }
}

/** From the next page on, the storage opens only when it is told to. */
const holdStorage = async (page: Page) => {
  await page.addInitScript(() => {
    const { open } = IDBFactory.prototype
    // The script runs again on every page load, so each load has a promise of its own and must be
    // freed by its own call.
    const isFree = new Promise<void>(resolve => {
      window.freeStorage = resolve
    })
    IDBFactory.prototype.open = function (...args) {
      const request = open.apply(this, args)
      // The app gets this object in place of the real request. It serves code that assigns these
      // two handlers and reads the result; other members of a request are not there.
      const late = { onsuccess: null, onupgradeneeded: null } as unknown as IDBOpenDBRequest
      // Read on demand, because the result of a request that is still pending throws.
      Object.defineProperty(late, 'result', { get: () => request.result })
      // Passed on without delay: the transaction of an upgrade closes when nothing uses it, and
      // the app could no longer create its stores.
      request.onupgradeneeded = event => late.onupgradeneeded?.(event)
      request.onsuccess = event => isFree.then(() => late.onsuccess?.(event))
      return late
    }
  })
  return () => page.evaluate(() => window.freeStorage())
}

const chooseSoup = async (page: Page) => {
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await press(page, 'Add Roasted tomato soup')
}

test('A cart that the device is slow to find is never called empty, and takes what is chosen meanwhile', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/order')
  await chooseSoup(page)
  await press(page, /View in cart/)
  await expect(page.getByText('Cart • 1 item')).toBeVisible()

  // Comes after the first soup is in the cart, as the page that is open keeps its normal storage.
  const freeStorage = await holdStorage(page)
  await page.goto('/order/cart')
  await expect(page.getByText('Loading...')).toBeAttached()
  await expect(page.getByText('The cart is empty')).toBeHidden()
  await freeStorage()
  await expect(page.getByText('Cart • 1 item')).toBeVisible()

  await page.goto('/order')
  // Chosen while the stored cart is still out of reach. Once freed, the stored soup and this one
  // must add up to 2 items.
  await chooseSoup(page)
  await freeStorage()
  await press(page, /View in cart/)
  await expect(page.getByText('Cart • 2 items')).toBeVisible()
})

/** Gives a switch for whether the device has room for what the app keeps. */
const limitRoom = async (page: Page) => {
  // This function is sent to the worker as text, so it can't use anything defined outside itself.
  const refuse = () => {
    const { put } = IDBObjectStore.prototype
    let isFull = false
    new BroadcastChannel('room').onmessage = ({ data }) => {
      isFull = data
    }
    IDBObjectStore.prototype.put = function (...args) {
      if (isFull) throw new DOMException('Full', 'QuotaExceededError')
      return put.apply(this, args)
    }
  }
  await page.route('**/persistDataLocallyWorker*', async route => {
    // Only the browser knows the names of the worlds.
    const url = new URL(route.request().url())
    url.hostname = 'localhost'
    const response = await route.fetch({ url: `${url}` })
    // The replacement runs ahead of the worker's own code, so each put of the worker goes through
    // it.
    await route.fulfill({ response, body: `(${refuse})();${await response.text()}` })
  })
  return (isFull: boolean) =>
    page.evaluate(value => new BroadcastChannel('room').postMessage(value), isFull)
}

test('Nobody is sent to the payment from a device that can’t remember it', async ({
  page,
  gateway,
}) => {
  const setFull = await limitRoom(page)
  await signIn(page, await gateway.addUser(), '/order')
  await chooseSoup(page)
  await press(page, /View in cart/)
  await page.getByLabel('Location').selectOption('Counter by the river')
  await page.getByLabel('Time *').selectOption({ index: 2 })
  // The room runs out only after the cart is complete, so what fails is keeping the payment, not
  // the choice of food.
  await setFull(true)
  await press(page, /Pay now.*€4.20/)
  await expect(page.getByText('Your device has no room left')).toBeVisible()
  await setFull(false)
  await press(page, /Pay now.*€4.20/)
  await expect(page.getByRole('heading', { name: 'Pay 4.20' })).toBeVisible()
})

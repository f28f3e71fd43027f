import type { Page } from '@playwright/test'
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

/** From the next page on, the storage opens late. */
const slowDown = (page: Page, milliseconds: number) =>
  page.addInitScript(delay => {
    const { open } = IDBFactory.prototype
    IDBFactory.prototype.open = function (...args) {
      const request = open.apply(this, args)
      const late = { onsuccess: null, onupgradeneeded: null } as unknown as IDBOpenDBRequest
      Object.defineProperty(late, 'result', { get: () => request.result })
      request.onupgradeneeded = event => late.onupgradeneeded?.(event)
      request.onsuccess = event => setTimeout(() => late.onsuccess?.(event), delay)
      return late
    }
  }, milliseconds)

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

  await slowDown(page, 5000)
  const emptyCart = page.getByText('The cart is empty')
  await page.addLocatorHandler(emptyCart, () => {
    throw new Error('The cart was called empty')
  })
  await page.goto('/order/cart')
  await expect(page.getByText('Cart • 1 item')).toBeVisible({ timeout: 15_000 })

  await page.goto('/order')
  await chooseSoup(page)
  await press(page, /View in cart/)
  await expect(page.getByText('Cart • 2 items')).toBeVisible({ timeout: 15_000 })
})

/** Gives a switch for whether the device has room for what the app keeps. */
const limitRoom = async (page: Page) => {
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
    const response = await route.fetch()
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
  await setFull(true)
  await press(page, /Pay now.*€4.20/)
  await expect(page.getByText('Your device has no room left')).toBeVisible()
  await setFull(false)
  await press(page, /Pay now.*€4.20/)
  await expect(page.getByRole('heading', { name: 'Pay 4.20' })).toBeVisible()
})

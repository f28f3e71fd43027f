import type { Page } from '@playwright/test'
import { formatDay } from '@/helpers/dates/formatDay'
import { createMenus } from '@/modules/Order/mockResponse/createMenus'
import { getDishes } from '../gateway/kitchen/getMenus.ts'
import type { User } from '../gateway/users.ts'
import lastRelease from './support/lastRelease.json' with { type: 'json' }
import { signIn } from './support/signIn.ts'
import { submitLogin } from './support/submitLogin.ts'
import { expect, test } from './support/test.ts'

/** Runs in the page: names all that the device keeps. */
const readKept = async () => {
  const database = await new Promise<IDBDatabase>(resolve => {
    const request = indexedDB.open('local_state')
    request.onsuccess = () => resolve(request.result)
  })
  const request = database.transaction('entries').objectStore('entries').getAllKeys()
  return new Promise<string>(resolve => {
    request.onsuccess = () => resolve(request.result.join())
  })
}

/** The soup of the kept cart, where it stands on the menu of a day: dishes change places from day to day. */
const findSoup = (date: string) => {
  for (const menu of createMenus('rivage-campus', date)) {
    const soup = getDishes(menu).find(({ name }) => name === 'Roasted tomato soup')
    if (soup) return { menuId: menu.id, ...soup }
  }
  throw new Error(`No kitchen cooks the soup on ${date}`)
}

/** Leaves the device as the last release has: with what a user had done there on this day. */
const keepAsBefore = async (page: Page, { context: { email } }: User) => {
  const today = formatDay(new Date())
  const { menuId, menuItemId } = findSoup(today)
  const kept = JSON.stringify(lastRelease)
    .replaceAll('2027-01-01', today)
    .replaceAll('208190002', `${menuItemId}`)
    .replaceAll('2081900', `${menuId}`)
    .replaceAll('user@rivage.example', email)
  await page.evaluate(async text => {
    const database = await new Promise<IDBDatabase>(resolve => {
      const request = indexedDB.open('local_state')
      request.onsuccess = () => resolve(request.result)
    })
    const entries = database.transaction('entries', 'readwrite').objectStore('entries')
    entries.delete('own_Shared')
    entries.delete('own_Shop')
    for (const [key, entry] of Object.entries(JSON.parse(text))) entries.put(entry, key)
    await new Promise(resolve => {
      entries.transaction.oncomplete = resolve
    })
  }, kept)
}

for (const [siteId, path, dish] of [
  ['mount-tarrin-camp', '/shop/cart', 'Cane sugar'],
  ['rivage-campus', '/order/cart', 'Roasted tomato soup'],
] as const) {
  test(`A release that asks for all answers anew leaves ${path} and the language as they were`, async ({
    page,
    gateway,
  }) => {
    const user = await gateway.addUser({ siteId })
    await signIn(page, user, '/account')
    await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible()
    await keepAsBefore(page, user)
    for (const _visit of ['first', 'second']) {
      await page.goto(path)
      await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE')
      await expect(page.getByText(dish).first()).toBeVisible()
    }
  })
}

test('A sign-in that is refused at "Submit" leaves the request to its owner, and to nobody else', async ({
  page,
  gateway,
}) => {
  const press = (name: string) => page.getByRole('button', { name }).click()
  const title = page.getByLabel('Summary of the request')
  const submitInVain = async () => {
    await gateway.script({ call: 'POST /v2/servicerequest', status: 401 })
    await gateway.script({ call: 'POST /v2/oauth/token', status: 400 })
    await press('Submit')
    await expect(page.getByText('Your session has ended')).toBeVisible()
  }
  const photo = page.getByRole('img', { name: 'corridor-light.jpg' })
  const write = async () => {
    await press('Select Office 02')
    await expect(title).toHaveValue('')
    await page.getByLabel('Request category').selectOption('Hard services')
    await title.fill('Broken lamp')
    await page.getByLabel('Description').fill('It flickers.')
    await page
      .locator('input[type=file]')
      .setInputFiles('gateway/pictures/uploads/corridor-light.jpg')
    await expect(photo).toBeVisible()
    await press('Next')
    await submitInVain()
  }
  await signIn(page, await gateway.addUser(), '/service_request/create')
  await write()
  const user = await gateway.addUser()
  await submitLogin(page, user)
  // Somebody else has asked for no page.
  await expect(page).toHaveURL('/home')
  await page.goto('/service_request/create')
  await write()
  await submitLogin(page, user)
  await expect(photo).toBeVisible()
  await submitInVain()
  await page.reload()
  await submitLogin(page, user)
  await press('Submit')
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
})

test('A logout leaves no picture on the device, and nothing that was being written in other windows', async ({
  page,
  context,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/home')
  const other = await context.newPage()
  await other.goto('/service_request/create')
  await other.getByRole('button', { name: 'Select Office 02' }).click()
  await other.getByLabel('Summary of the request').fill('Broken lamp')
  const getKept = () => page.evaluate(readKept)
  await expect.poll(getKept).toContain('image_')

  await page.goto('/logout')
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(other.getByText('please login to continue')).toBeVisible()
  expect(await other.evaluate(() => JSON.stringify(sessionStorage))).not.toContain('Broken lamp')
  await expect.poll(getKept).toMatch(/^Shared(,own_Shared)?$/)
})

test('A window without any room left costs nobody a page, a message or the way out', async ({
  page,
  gateway,
}) => {
  await page.addInitScript(() => {
    for (let size = 2 ** 23; size >= 1; ) {
      try {
        sessionStorage.setItem(`${sessionStorage.length}`, 'x'.repeat(size))
      } catch {
        size /= 2
      }
    }
  })
  await signIn(page, await gateway.addUser())
  await expect(page).toHaveURL('/home')
  await page.goto('/service_request/request-6/feedback')
  await page.getByRole('radio', { name: '5' }).click()
  await page.getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  await page.goto('/logout')
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(page.getByLabel('Email')).toBeVisible()
})

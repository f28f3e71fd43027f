/*
 * Checks what stays on the device, and for whom, after a new release, a refused sign-in, a logout
 * or with full storage. Two helpers run inside the page to read or change the IndexedDB entries,
 * so they can use nothing from this module. The tests pair them with gateway scripts and with a
 * second user or window, since what is kept has to reach its owner and no one else.
 */
import { foodCart, openMenu, shopCart } from './support/carts.ts'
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
  // The handler is set in the same turn as the request, so its event cannot have passed. The keys
  // come back as one string, separated by commas.
  return new Promise<string>(resolve => {
    request.onsuccess = () => resolve(request.result.join())
  })
}

/** Runs in the page: makes of all answers that the device keeps those of a release that expected others. */
const outdateAnswers = async () => {
  const database = await new Promise<IDBDatabase>(resolve => {
    const request = indexedDB.open('local_state')
    request.onsuccess = () => resolve(request.result)
  })
  const entries = database.transaction('entries', 'readwrite').objectStore('entries')
  const request = entries.openCursor()
  request.onsuccess = () => {
    const { result: cursor } = request
    // Entries without a version are left alone, and so is all else in those that have one. After
    // the last entry the cursor is null, and both steps are skipped.
    if (cursor?.value.version) cursor.update({ ...cursor.value, version: 'another' })
    // Fires `onsuccess` again for the next entry.
    cursor?.continue()
  }
  // The page is left right after this, so the changes must have been written by then.
  await new Promise(resolve => {
    entries.transaction.oncomplete = resolve
  })
}

for (const cart of [foodCart, shopCart]) {
  test(`A release that asks for all answers anew leaves ${cart.name} and the language as they were`, async ({
    page,
    gateway,
  }) => {
    await openMenu(page, gateway, cart)
    await cart.fill(page)
    await page.goto('/account')
    await page.getByRole('link', { name: 'Language' }).click()
    await page.getByLabel('My language').selectOption('Deutsch')
    await page.getByRole('button', { name: 'Apply' }).click()
    await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE')
    await page.evaluate(outdateAnswers)
    // The first visit meets the outdated answers, the second what the first has left behind.
    for (const _visit of ['first', 'second']) {
      await page.goto(cart.path)
      await expect(page.locator('html')).toHaveAttribute('lang', 'de-DE')
      await expect(page.getByText(cart.dish).first()).toBeVisible()
    }
  })
}

test('A sign-in that is refused at "Submit" leaves the request to its owner, and to nobody else', async ({
  page,
  gateway,
}) => {
  const press = (name: string) => page.getByRole('button', { name }).click()
  const title = page.getByLabel('Summary of the request')
  // Both calls have to fail: after the 401 alone the app could fetch a new token and send the
  // request again. The scripts are there before the click.
  const submitInVain = async () => {
    await gateway.script({ call: 'POST /v2/servicerequest', status: 401 })
    await gateway.script({ call: 'POST /v2/oauth/token', status: 400 })
    await press('Submit')
    await expect(page.getByText('Your session has ended')).toBeVisible()
  }
  const photo = page.getByRole('img', { name: 'corridor-light.jpg' })
  const write = async () => {
    await press('Select Office 02')
    // Empty for the second user too, who must not see what the first one wrote.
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
  // From here on `user` is the second one; the first does not come back.
  const user = await gateway.addUser()
  await submitLogin(page, user)
  // Somebody else has asked for no page.
  await expect(page).toHaveURL('/home')
  await page.goto('/service_request/create')
  await write()
  await submitLogin(page, user)
  // The picture is back without being chosen again: the request waited for its owner.
  await expect(photo).toBeVisible()
  await submitInVain()
  // Now the request also has to outlast a reload before the sign-in.
  await page.reload()
  await submitLogin(page, user)
  // No script is left for this call, so the request goes through as it was written.
  await press('Submit')
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
})

test('A logout leaves no picture on the device, and nothing that was being written in other windows', async ({
  page,
  context,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/home')
  // A window of the same context shares the sign-in and the database, but has a `sessionStorage`
  // of its own.
  const other = await context.newPage()
  await other.goto('/service_request/create')
  await other.getByRole('button', { name: 'Select Office 02' }).click()
  await other.getByLabel('Summary of the request').fill('Broken lamp')
  const getKept = () => page.evaluate(readKept)
  // A picture must be there first, or its absence after the logout would prove nothing.
  await expect.poll(getKept).toContain('image_')

  await page.goto('/logout')
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect(other.getByText('please login to continue')).toBeVisible()
  expect(await other.evaluate(() => JSON.stringify(sessionStorage))).not.toContain('Broken lamp')
  // Exactly the key 'Shared', with or without 'own_Shared' after it. The poll allows for a removal
  // that takes a moment.
  await expect.poll(getKept).toMatch(/^Shared(,own_Shared)?$/)
})

test('A window without any room left costs nobody a page, a message or the way out', async ({
  page,
  gateway,
}) => {
  // Runs in a new document before the scripts of the page, so the app finds the storage full from
  // the start.
  await page.addInitScript(() => {
    // Begins with 8,388,608 characters and halves the size whenever there is no room, until not
    // even one more fits. The number of entries serves as the next key.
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

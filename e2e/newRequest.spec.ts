/*
 * Takes service requests from the choice of a place to the answer, and through what can go wrong
 * on the way: a reload, a lost answer, a refusal, no network, an ended sign-in. The helpers fill
 * in and send the form in the page, while the gateway is told how to answer and keeps the calls
 * and the user's requests. A script has to be in place before the click that it is meant for. The
 * number of calls matters as much as the page, since a request must not go out twice.
 */
import type { Page } from '@playwright/test'
import { BrandName } from '@/helpers/brand/BrandName'
import type { GatewayClient } from './support/createGatewayClient.ts'
import { signIn } from './support/signIn.ts'
import { submitLogin } from './support/submitLogin.ts'
import { expect, test } from './support/test.ts'

const create = 'POST /v2/servicerequest'
const photo = 'gateway/pictures/uploads/corridor-light.jpg'

/**
 * The exact name keeps similar buttons apart: 'Level 1' would otherwise also match 'Navigate Level
 * 1'.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

const describe = async (page: Page, title: string) => {
  await page.getByLabel('Request category').selectOption('Hard services')
  await page.getByLabel('Summary of the request').fill(title)
  // The line break is part of the check: it has to arrive in the body as it was typed.
  await page.getByLabel('Description').fill('It flickers\nall day.')
}

const addPhoto = async (page: Page) => {
  await page.locator('input[type=file]').setInputFiles(photo)
  // Waits for the preview, so that the form has taken the file before the next step.
  await expect(page.getByRole('img', { name: 'corridor-light.jpg' })).toBeVisible()
}

const submit = async (page: Page) => {
  await button(page, 'Next').click()
  await button(page, 'Submit').click()
  // Comes back only after the thanks, so the call that was sent can be read from the gateway right
  // away.
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
}

const getListed = (page: Page) =>
  page.getByRole('listitem').filter({ hasText: /Broken lamp|Flat tyre/ })

test('Somebody reports a broken lamp with a photo, and sees at once that it has arrived', async ({
  page,
  gateway,
}) => {
  // Without a preferred location the form cannot offer one, and the place has to be found step by
  // step from the building to the room.
  const user = await gateway.addUser({ context: { preferredLocation: undefined } })
  await signIn(page, user, '/service_request')
  await button(page, 'Ok').click()
  await button(page, 'Request service').click()
  for (const name of ['Building B', 'Level 1', 'Navigate East wing', 'Office 02']) {
    await button(page, name).click()
  }
  // Sent on with nothing filled in, so that all three complaints appear together.
  await button(page, 'Next').click()
  await expect(page.getByRole('alertdialog')).toContainText(
    'A title is required.A category is required.A description is required.',
  )
  await button(page, 'Ok').click()
  await describe(page, 'Broken lamp')
  await addPhoto(page)
  // As on a phone that needs all its memory for the camera.
  await page.reload()
  await expect(page.getByText('has lost your files')).toBeVisible()
  // Only the file is added again. The title, category and description are typed once, before the
  // reload, and still have to be in the body below.
  await addPhoto(page)
  await expect(page.getByText('has lost your files')).toBeHidden()
  await submit(page)

  const [call] = await gateway.getCalls(create)
  expect(call?.body).toMatchObject({
    siteId: 'rivage-campus',
    locationId: 'rivage-b-1-0-7',
    roomText: '',
    description: 'Request category: Hard services\nIt flickers\nall day.',
    images: [{ fileName: 'corridor-light.jpg', content: expect.stringMatching(/^\/9j\//) }],
  })
  await page.goto('/service_request')
  await expect(getListed(page)).toContainText('Pending')
})

test('The search for a colleague is there before the form that has it', async ({
  page,
  gateway,
}) => {
  // Not awaited yet: the wait has to begin before the page loads, or a quick answer would be
  // missed.
  const search = page.waitForResponse(/SearchableSelect.*\.js/)
  await signIn(page, await gateway.addUser(), '/service_request/create')
  await search
  await button(page, 'Select Office 02').click()
  const person = page.getByLabel('Person affected by this request')
  await expect(person).toHaveAttribute('type', 'text')
  await person.fill('salma')
  await page.getByRole('option', { name: 'Salma Haddad' }).click()
  await describe(page, 'Standing desk')
  await submit(page)
  const [call] = await gateway.getCalls(create)
  // The form shows a name, but the back end gets the id of the contact.
  expect(call?.body).toMatchObject({ raisedForId: 'contact-salma' })
})

test('The next request can be written while the first one is on its way', async ({
  page,
  gateway,
}) => {
  // Lets the test move the page's time on without waiting. It comes before the first page load, so
  // that the app's timers are under its control.
  await page.clock.install()
  // Without a saved number the form asks for one, and the first request brings it.
  const user = await gateway.addUser({ context: { mobile: '' } })
  await signIn(page, user, '/service_request/create')
  await button(page, 'Select Office 02').click()
  // Reads of the list made so far are left out of the later counts.
  const { length: atStart } = await gateway.getCalls('GET /v2/servicerequest/list')
  await describe(page, 'Broken lamp')
  await page.getByLabel('Your phone number').fill('+33 6 11')
  // Saving the number takes a second and a half, long enough for the second form to be opened
  // before it ends.
  await gateway.script({ call: 'POST /v2/user/context', delay: 1500 })
  await submit(page)

  await button(page, 'Create another request').click()
  await button(page, 'Enter location manually').click()
  // Types into whatever has the focus, so the button must have put it into the field. The line
  // break presses Enter.
  await page.keyboard.type('Bicycle stands\n')
  await describe(page, 'Flat tyre')
  // Number and place of the first one have been saved only now.
  await expect(page.getByLabel('Your phone number')).toHaveValue('+33 6 11')
  // The late answer may bring the number, but must not overwrite what has been typed since.
  await expect(page.getByLabel('Summary of the request')).toHaveValue('Flat tyre')
  await submit(page)
  const [, call] = await gateway.getCalls(create)
  expect(call?.body).toMatchObject({ title: 'Flat tyre', roomText: 'Bicycle stands' })
  // A place given in words has no id. That of the first request must not slip in.
  expect(call?.body).not.toHaveProperty('locationId')

  // The back end lists both only later, and is asked until it does.
  const countReads = async () => {
    const all = await gateway.getCalls('GET /v2/servicerequest/list')
    return all.length - atStart
  }
  // With its clock a minute behind, the gateway does not list the new requests yet. The page asks
  // once within 16 seconds and has to ask again later.
  await gateway.setClock(-60_000)
  await page.clock.runFor(16_000)
  await expect.poll(countReads).toBe(1)
  await gateway.setClock(20_000)
  await button(page, 'Go to Home').click()
  await expect(getListed(page)).toHaveCount(2)
  // No entry may still link to an address with LOCAL in it once the back end lists both requests.
  await expect(page.locator('a[href*=LOCAL]')).toHaveCount(0)
  await page.clock.runFor(300_000)
  // Five minutes later the count is still 2: with both requests listed, the app has stopped
  // asking.
  expect(await countReads()).toBe(2)
})

for (const { loss, send } of [
  {
    loss: 'gets lost',
    send: async (page: Page, gateway: GatewayClient) => {
      // The gateway takes the request, as the user's requests show further down, but the page gets
      // no answer.
      await gateway.script({ call: create, lost: true })
      await button(page, 'Submit').click()
    },
  },
  {
    loss: 'comes after a reload',
    send: async (page: Page, gateway: GatewayClient) => {
      await gateway.script({ call: create, delay: 500 })
      await button(page, 'Submit').click()
      // Reloads only after the request has reached the gateway. Earlier, it might not have gone
      // out at all.
      await expect.poll(() => gateway.getCalls(create)).toHaveLength(1)
      await page.reload()
    },
  },
]) {
  test(`A request whose answer ${loss} goes out once`, async ({ page, gateway }) => {
    const user = await gateway.addUser()
    await signIn(page, user, '/service_request/create')
    await button(page, 'Select Office 02').click()
    await describe(page, 'Broken lamp')
    await button(page, 'Next').click()
    // The back end takes its time, however long the page takes.
    const body = { serviceRequests: [] }
    // An empty list for each read, so the app cannot find out by itself that the request has
    // arrived.
    await gateway.script({ call: 'GET /v2/servicerequest/list', body, times: 'always' })
    await send(page, gateway)
    await expect(page.getByText('your request may have arrived')).toBeVisible()
    // It does not stand there as if it had never been sent.
    await page.goto('/service_request/create')
    await expect(page.getByText('your request may have arrived')).toBeVisible()

    // The request is there, although the page does not know it. This has to be certain before the
    // retry, which would otherwise have nothing to find.
    await expect
      .poll(async () => (await gateway.getUser(user)).requests)
      .toContainEqual(expect.objectContaining({ displayTitle: 'Broken lamp' }))
    await gateway.clearScripts()
    // Twenty seconds on, the real list has the request. It comes before the retry, which is to
    // find it there instead of sending it again.
    await gateway.setClock(20_000)
    await button(page, 'Retry').click()
    await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
    await button(page, 'Go to Home').click()
    await expect(getListed(page)).toHaveCount(1)
    // Still the one call from the start: the retry has only looked.
    expect(await gateway.getCalls(create)).toHaveLength(1)
  })
}

for (const { way, path, start } of [
  {
    way: 'the list of places',
    path: '/service_request/create',
    start: (page: Page) => button(page, 'Select Office 02'),
  },
  {
    way: 'the code of a place',
    path: '/service_request/qr/rivage-campus/rivage-b-1-0-7',
    start: (page: Page) => page.getByRole('link', { name: 'Create a service request' }),
  },
]) {
  test(`A request that does not get through stays as it was, by ${way}`, async ({
    page,
    context,
    gateway,
  }) => {
    await signIn(page, await gateway.addUser(), path)
    await start(page).click()
    await describe(page, 'Broken lamp')
    await addPhoto(page)
    await button(page, 'Next').click()
    // The two ways lead to different addresses, so the one to come back to is read here.
    const { pathname } = new URL(page.url())

    await gateway.script({ call: create, status: 500 })
    await button(page, 'Submit').click()
    await expect(page.getByRole('heading', { name: 'Sorry' })).toBeVisible()
    // After a server error the retry leads back to the form, not straight to another attempt; the
    // next submit is a click of its own.
    await button(page, 'Retry').click()
    await expect(page).toHaveURL(pathname)

    await gateway.script({ call: create, status: 413 })
    await button(page, 'Submit').click()
    // This time the message appears with the form still there, so that the user can act on it.
    await expect(page.getByRole('alert')).toContainText('too large')

    await context.setOffline(true)
    await button(page, 'Submit').click()
    await expect(page.getByText('No internet connection')).toBeVisible()
    // Pressed while still offline, and the network returns only afterwards. The words and the
    // photo have to be there all the same.
    await button(page, 'Retry').click()
    await context.setOffline(false)
    await expect(page.getByText('It flickers')).toBeVisible()
    await expect(page.getByRole('img', { name: 'corridor-light.jpg' })).toBeVisible()

    await button(page, 'Submit').click()
    await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
    const statuses = (await gateway.getCalls(create)).map(({ status }) => status)
    // Three calls for four attempts: the one without a network never reached the gateway.
    expect(statuses).toEqual([500, 413, 200])
  })
}

test('The code of a place leads to its site, and one that is refused says so', async ({
  page,
  gateway,
}) => {
  // Nobody can ask for anything at their own site.
  await gateway.script({
    call: 'GET /v2/site/availableservices',
    body: { availableServices: [{ id: 'faq', name: 'Faq' }] },
  })
  // The code's address is where the login is to lead, so the change of site happens right after
  // it.
  await signIn(
    page,
    await gateway.addUser(),
    '/service_request/qr/saltmarsh-hospital/saltmarsh-y-1-0-3',
  )
  await expect(page.getByText('You have changed location')).toBeVisible()
  await expect(page.getByText('You are now at Saltmarsh Hospital')).toBeVisible()
  await page.getByRole('link', { name: 'Create a service request' }).click()
  await expect(page.getByText('Store, North, Level 1, Maternity')).toBeVisible()
  await page.goBack()
  await button(page, 'Go to home').click()
  // The first round looks at the site as it was just changed, the second after a reload, when it
  // has to come from what was kept.
  for (const isReloaded of [false, true]) {
    if (isReloaded) await page.reload()
    await expect(page.getByRole('link', { name: 'Saltmarsh Hospital' })).toBeVisible()
    // The user's own site was scripted to offer questions only. This link therefore proves that
    // the services shown are those of the hospital.
    await expect(page.getByRole('navigation').getByRole('link', { name: 'Requests' })).toBeVisible()
    // The hospital's blue.
    await expect(page.locator('html')).toHaveCSS('--color-primary', '#1d4f91')
  }

  // The site exists but the place does not, and the page has to say so rather than open a form.
  await page.goto('/service_request/qr/saltmarsh-hospital/nowhere')
  await expect(page.getByText('The QR code you scanned no longer works.')).toBeVisible()
})

test('The service desk reads the name of a category also after a sign-in that has ended', async ({
  page,
  gateway,
}) => {
  await gateway.setSettings({ APP_NAME: BrandName.RUDOZUZER })
  const user = await gateway.addUser()
  await signIn(page, user, '/service_request/create')
  await page.getByLabel('Request category').selectOption('Cleaning')
  await page.getByLabel('Summary of the request').fill('Spilt coffee')
  await page.getByLabel('Building').fill('B')
  await page.getByLabel('Description').fill('By the lift')
  await button(page, 'Next').click()
  // The request is refused for its token, and the script below also refuses the renewal. If that
  // one succeeded, the app could carry on and the session would not end.
  await gateway.script({ call: create, status: 401 })
  await gateway.script({ call: 'POST /v2/oauth/token', status: 400 })
  await button(page, 'Submit').click()
  await expect(page.getByText('Your session has ended')).toBeVisible()

  // The categories cannot be loaded after the new login, so the name must come from what was kept
  // with the request.
  await gateway.script({ call: 'GET /v2/servicerequest/requesttypes', status: 503 })
  await submitLogin(page, user)
  await button(page, 'Retry').click()
  await expect(page.getByText('Cleaning')).toBeVisible()
  await button(page, 'Submit').click()
  await expect(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  // The first call is the one refused with 401; the second is the one that counts.
  const [, call] = await gateway.getCalls(create)
  expect(call?.body).toMatchObject({ description: 'Request category: Cleaning\nBy the lift' })
})

test('From the second visit on, the places of a site are there at once, and are asked for anew', async ({
  page,
  gateway,
}) => {
  const search = 'GET /v3/servicerequest/locationsearch'
  // The first visit goes down into a building, so that its places are loaded and kept.
  await signIn(page, await gateway.addUser(), '/service_request/create')
  await button(page, 'Building A').click()
  await button(page, 'Navigate Level 1').click()
  // The second visit gets no answer to its search, so the building it shows can only come from the
  // first.
  await gateway.script({ call: search, status: 503 })
  await page.goto('/service_request/create')
  await expect(button(page, 'Building A')).toBeVisible()
  // The third visit gets a new list, which has to replace the kept one: the pavilion appears and
  // the old building goes.
  await gateway.script({ call: search, body: [{ id: 'new', name: 'Pavilion', title: 'Pavilion' }] })
  await page.reload()
  await expect(button(page, 'Pavilion')).toBeVisible()
  await expect(button(page, 'Building A')).toBeHidden()
})

/*
 * Fills in service requests in a Chromium started with extra arguments made from the text
 * Salt-B-12-204, which is what the scanner then reads. One test scans that text twice and compares
 * what is sent; the other writes two requests side by side in windows of one browser context. Both
 * change the app's name before signing in, and judge the result by the bodies that the gateway has
 * recorded.
 */
import { BrandName } from '@/helpers/brand/BrandName'
import { chromiumOptions } from '../build/chromiumOptions.ts'
import { lookAtCode } from '../build/lookAtCode.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

/**
 * Launch options hold for the whole browser, so the text is fixed for this file and cannot change
 * between the two rounds of the scan.
 */
const args = [...chromiumOptions.args, ...lookAtCode('Salt-B-12-204')]
test.use({ launchOptions: { ...chromiumOptions, args } })

test('A code that names a place in words fills in the form, and the phone number stays', async ({
  page,
  gateway,
}) => {
  await gateway.setSettings({ APP_NAME: BrandName.RUDOZUZER })
  await signIn(page, await gateway.addUser(), '/service_request/create')
  // The second round starts from the form that 'Create another request' opens, so it also shows
  // that scanning works again after a request has been sent.
  for (const title of ['Broken lamp', 'Cold radiator']) {
    // Chosen before the scan on purpose: the empty value expected afterwards proves that the scan
    // has reset it.
    await page.getByLabel('Request category').selectOption('Cleaning')
    await page.getByRole('button', { name: 'Scan QR code' }).click()
    await expect(page.getByLabel('Room')).toHaveValue('204')
    // The form is filled in while the scanner still lies over it, and takes no words before it has gone.
    await expect(page.getByRole('dialog')).toBeHidden()
    // The categories are those of the other site now.
    await expect(page.getByLabel('Request category')).toHaveValue('')
    await page.getByLabel('Request category').selectOption('Electricity and light')
    await page.getByLabel('Summary of the request').fill(title)
    await page.getByLabel('Description').fill('Since this morning')
    await page.getByRole('button', { name: 'Next' }).click()
    await expect(page.getByText('204, B-12')).toBeVisible()
    await page.getByRole('button', { name: 'Submit' }).click()
    await page.getByRole('button', { name: 'Create another request' }).click()
  }
  const calls = await gateway.getCalls('POST /v2/servicerequest')
  // The list must match in length too, so exactly two requests went out. Salt-B-12-204 ends up as
  // the site saltmarsh-hospital, the building B-12 and the room 204.
  expect(calls.map(({ body }) => body)).toMatchObject(
    ['Broken lamp', 'Cold radiator'].map(title => ({
      title,
      siteId: 'saltmarsh-hospital',
      requestTypeId: 'type-3',
      description: 'Request category: Electricity and light\nSince this morning',
      buildingText: 'B-12',
      roomText: '204',
    })),
  )
  // The form has no field for the number: an empty one would take the place of the user's.
  const saved = await gateway.getCalls('POST /v2/user/context')
  // Object() turns a missing body into an empty object, so such a call is listed as one without a
  // number instead of throwing here.
  expect(saved.filter(({ body }) => !Object(body).mobile)).toEqual([])
})

test('A request goes to the site that its form has shown, whatever happens in another window', async ({
  page,
  context,
  gateway,
}) => {
  await gateway.setSettings({ APP_NAME: BrandName.RUDOZUZER })
  const requestTypes = 'GET /v2/servicerequest/requesttypes'
  // The script is used up by the first call, so the retry below gets the categories.
  await gateway.script({ call: requestTypes, status: 503 })
  await signIn(page, await gateway.addUser(), '/service_request/create')
  // Without its categories, the site still lets go of the form.
  await expect(page.getByLabel('Site')).toBeEnabled()
  await page.getByRole('button', { name: 'Retry' }).click()
  await page.getByLabel('Request category').selectOption('Cleaning')
  await page.getByLabel('Summary of the request').fill('Broken lamp')
  await page.getByLabel('Building').fill('B')
  await page.getByLabel('Description').fill('Since this morning')

  // A page of the same context shares storage with the first one. The code of a place moves this
  // window to the hospital while the form in the first window is filled in but not sent.
  const other = await context.newPage()
  await other.goto('/service_request/qr/saltmarsh-hospital/saltmarsh-y-1-0-3')
  await other.getByRole('link', { name: 'Create a service request' }).click()
  await other.getByLabel('Request category').selectOption('Electricity and light')
  await other.getByLabel('Summary of the request').fill('Cold radiator')
  await other.getByLabel('Description').fill('Since this morning')
  // The first window sends first, although the site was changed after its form had been filled in.
  // The expected bodies below rely on this order.
  for (const window of [page, other]) {
    await window.bringToFront()
    await window.getByRole('button', { name: 'Next' }).click()
    await window.getByRole('button', { name: 'Submit' }).click()
    await expect(window.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  }
  const calls = await gateway.getCalls('POST /v2/servicerequest')
  expect(calls.map(({ body }) => body)).toMatchObject([
    { siteId: 'rivage-campus', buildingText: 'B', requestTypeId: 'type-1' },
    { siteId: 'saltmarsh-hospital', locationId: 'saltmarsh-y-1-0-3', requestTypeId: 'type-3' },
  ])
})

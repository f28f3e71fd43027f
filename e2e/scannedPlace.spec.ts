/*
 * Shows the browser's camera a QR code for a place at another site, while a request is half
 * written at the first. The first scan is refused and must change nothing; the second moves the
 * user to the other site and keeps the summary.
 */
import { chromiumOptions } from '../build/chromiumOptions.ts'
import { lookAtCode } from '../build/lookAtCode.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const code = 'https://app.example/service_request/qr/saltmarsh-hospital/saltmarsh-y-1-0-3'
const args = [...chromiumOptions.args, ...lookAtCode(code)]
// What the camera sees is fixed when the browser starts, so the code is the same for the whole
// file.
test.use({ launchOptions: { ...chromiumOptions, args } })

test('Who scans a place of another site goes there, with all that was written', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/service_request/create')
  await page.getByRole('button', { name: 'Select Office 02' }).click()
  await page.getByLabel('Summary of the request').fill('Broken lamp')
  await page.goBack()

  // The script covers one call, so the same code is accepted when it is scanned again below.
  await gateway.script({ call: 'GET /v2/servicerequest/validateqrcode', status: 400 })
  await page.getByRole('button', { name: 'Scan QR Code' }).click()
  const alert = page.getByRole('alertdialog', { name: 'Scan error' })
  await alert.getByRole('button', { name: 'Ok' }).click()
  await expect(page.getByText('Selected Location')).toBeVisible()

  await page.getByRole('button', { name: 'Scan QR Code' }).click()
  await expect(page.getByText('You are now at Saltmarsh Hospital')).toBeVisible()
  // The place chosen before belongs to the old site, and has to go with it.
  await expect(page.getByText('Selected Location')).toBeHidden()
  await expect(page.getByRole('button', { name: /^(Select|Navigate) / })).toHaveCount(1)
  const reads = await gateway.getCalls('GET /v3/servicerequest/locationsearch')
  // The places of the new site are read once, not again for each step of the move.
  expect(reads.filter(({ query }) => query.siteId === 'saltmarsh-hospital')).toHaveLength(1)
  await page.getByRole('button', { name: 'Select Store' }).click()
  await expect(page.getByText('Store, North, Level 1, Maternity')).toBeVisible()
  await expect(page.getByLabel('Summary of the request')).toHaveValue('Broken lamp')
})

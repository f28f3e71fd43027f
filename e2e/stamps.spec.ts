/*
 * Checks that stamps and the free coffee survive refusals, lost connections and answers that don't
 * tell the truth. The browser is started with arguments that let its camera see a code, so a tap
 * on the scan button is enough to submit one. Scripts for the submit and redeem routes decide how
 * each attempt ends, and the counter on the page shows what counted.
 */
import type { Page } from '@playwright/test'
import { chromiumOptions } from '../build/chromiumOptions.ts'
import { lookAtCode } from '../build/lookAtCode.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const args = [...chromiumOptions.args, ...lookAtCode('COFFEE')]
// `args` comes after the spread and replaces the list in it, so the common arguments are put into
// the new list above.
test.use({ launchOptions: { ...chromiumOptions, args } })

const submitCode = 'POST /v1/user/qr-code/submit'
const redeemStamps = 'POST /v1/user/stamps/redeem'

const redeem = async (page: Page) => {
  await page.getByRole('button', { name: 'Collect reward' }).click()
  await page.getByRole('button', { name: 'Redeem' }).click()
}

test('The last stamp brings a coffee, whatever came before it', async ({
  page,
  context,
  gateway,
}) => {
  const scan = page.getByRole('button', { name: 'Scan QR Code' })
  await signIn(page, await gateway.addUser({ stamps: { 'rivage-campus': 8 } }), '/stamps')
  // This refusal must leave the counter at 8 of 9, so that the last stamp is still to come.
  await gateway.script({ call: submitCode, status: 400 })
  await scan.click()
  const refusal = page.getByRole('alertdialog', { name: 'Invalid QR Code' })
  await refusal.getByRole('button', { name: 'Close' }).click()
  await expect(page.getByText('8/9')).toBeVisible()

  await context.setOffline(true)
  await scan.click()
  await expect(page.getByRole('alert')).toHaveText('No internet connection')
  await context.setOffline(false)

  // The answer is an error, yet the stamp counts in the end, and the app has to congratulate
  // without submitting again.
  await gateway.script({ call: submitCode, status: 504, late: 1500 })
  await scan.click()
  const congratulations = page.getByRole('alertdialog', { name: 'Congratulations!' })
  await congratulations.getByRole('button', { name: 'Close' }).click()

  await gateway.script({ call: redeemStamps, status: 504, late: 1500 })
  await redeem(page)
  await expect(page.getByText(/\d+ seconds left/)).toBeVisible()
  await page.getByRole('button', { name: 'Reward collected' }).click()
  await expect(page.getByText('0/9')).toBeVisible()
  // The refused scan and the one with the 504 make two. The scan without a connection never
  // reached the gateway.
  expect(await gateway.getCalls(submitCode)).toHaveLength(2)
})

test('A free coffee whose answer got lost can still be shown at the till when the page has ended', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser({ stamps: { 'rivage-campus': 9 } }), '/stamps')
  await expect(page.getByText('9/9')).toBeVisible()
  await gateway.script({ call: redeemStamps, lost: true })
  // Keeps the app from finding out about the redemption before the page has ended.
  await gateway.script({ call: 'GET /v1/user/stamps', status: 503, times: 'always' })
  await redeem(page)
  // The page may only be left once the call has come in; otherwise there would be no redeemed
  // coffee to show.
  await expect.poll(() => gateway.getCalls(redeemStamps)).toHaveLength(1)
  // As on a phone that closes the page.
  await page.goto('about:blank')
  await gateway.clearScripts()
  await page.goto('/stamps')
  await expect(page.getByText(/\d+ seconds left/)).toBeVisible()
})

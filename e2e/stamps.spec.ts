import { chromiumOptions } from '../build/chromiumOptions.ts'
import { lookAtCode } from '../build/lookAtCode.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const args = [...chromiumOptions.args, ...lookAtCode('COFFEE')]
test.use({ launchOptions: { ...chromiumOptions, args } })

test('The last stamp brings a coffee, whatever came before it', async ({
  page,
  context,
  gateway,
}) => {
  const scan = page.getByRole('button', { name: 'Scan QR Code' })
  await signIn(page, await gateway.addUser({ stamps: { 'rivage-campus': 8 } }), '/stamps')
  await gateway.script({ call: 'POST /v1/user/qr-code/submit', status: 400 })
  await scan.click()
  const refusal = page.getByRole('alertdialog', { name: 'Invalid QR Code' })
  await refusal.getByRole('button', { name: 'Close' }).click()
  await expect(page.getByText('8/9')).toBeVisible()

  await context.setOffline(true)
  await scan.click()
  await expect(page.getByRole('alert')).toHaveText('No internet connection')
  await context.setOffline(false)

  await gateway.script({ call: 'POST /v1/user/qr-code/submit', lost: true })
  await scan.click()
  const congratulations = page.getByRole('alertdialog', { name: 'Congratulations!' })
  await congratulations.getByRole('button', { name: 'Close' }).click()

  const redeem = async () => {
    await page.getByRole('button', { name: 'Collect reward' }).click()
    await page.getByRole('button', { name: 'Redeem' }).click()
  }
  await gateway.script({ call: 'POST /v1/user/stamps/redeem', lost: true })
  await gateway.script({ call: 'GET /v1/user/stamps', status: 503 })
  await redeem()
  await expect(page.getByText('We got no answer')).toBeVisible()
  await redeem()
  await expect(page.getByText('59 seconds left')).toBeVisible()
  await page.getByRole('button', { name: 'Reward collected' }).click()
  await expect(page.getByText('0/9')).toBeVisible()
})

/*
 * Walks through the rows of the account page once for each kind of user. Every kind brings its own
 * way in, which has to end at the home page, a brand, and the names of the rows that it must not
 * see. The shared loop then opens each remaining row, looks for a text of the page behind it and
 * goes back.
 */
import type { Page } from '@playwright/test'
import { IdentityProvider } from '@/helpers/constants/IdentityProvider'
import type { GatewayClient } from './support/createGatewayClient.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

/** What each row leads to. */
const pages = {
  'Current site': 'Add site with code',
  'Communication preferences': 'Things happen while you are away',
  Password: 'Change your password here',
  Language: 'My language',
  'Terms & conditions': 'These terms apply to everybody',
  'Privacy policy': 'We collect as little as we can',
  Imprint: 'Halden Voss',
  'Terms of sale': 'They apply to everything that you order',
  'Delete my account': 'Are you sure to delete your account?',
  'Cookie Settings': 'Only the cookies',
}

const users = [
  {
    who: 'a registered user',
    brand: 'Orlan',
    missing: [],
    enter: async (page: Page, gateway: GatewayClient) => signIn(page, await gateway.addUser()),
  },
  {
    who: 'a guest',
    brand: 'Rudozuzer',
    missing: ['Communication preferences', 'Password', 'Delete my account'],
    enter: async (page: Page) => {
      await page.goto('/account/information')
      await page.getByRole('button', { name: 'Continue as guest' }).click()
      await expect(page.getByText('We collect as little as we can')).toBeVisible()
      await page.getByRole('button', { name: 'Continue' }).click()
    },
  },
  {
    who: 'a user of an identity provider',
    brand: 'Zarn',
    missing: ['Password'],
    enter: async (page: Page, gateway: GatewayClient) => {
      const { context, password } = await gateway.addUser({ provider: IdentityProvider.NELTS })
      await page.goto('/')
      await page.getByLabel('Email').fill(context.email)
      await page.getByRole('button', { name: 'Continue' }).click()
      await page.getByLabel('Password').fill(password)
      await page.getByRole('button', { name: 'Sign in' }).click()
    },
  },
]

for (const { who, brand, missing, enter } of users) {
  test(`Every row of the account page leads on, for ${who}`, async ({ page, gateway }) => {
    // Comes before the first page is opened: the guest's way in starts with a button for guests.
    await gateway.setSettings({ APP_NAME: brand, USE_GUEST_ACCESS: 'true' })
    await enter(page, gateway)
    await expect(page).toHaveURL('/home')

    await page.goto('/account')
    const rows = page.getByRole('listitem')
    for (const [name, text] of Object.entries(pages)) {
      // No kind of user lacks this row, so it shows that the list is there again after going back.
      // Without this wait, the count of 0 below would pass on a list that is still empty.
      await expect(rows.filter({ hasText: 'Privacy policy' })).toBeVisible()
      // Matches part of a row's text, in any case. A name that fits two rows makes the click fail.
      const row = rows.filter({ hasText: name })
      if (missing.includes(name)) {
        await expect(row).toHaveCount(0)
        continue
      }
      await row.click()
      await expect(page.getByText(text).first()).toBeVisible()
      await page.goBack()
    }
  })
}

/*
 * Turns a guest into a registered user, once from a page that is closed to guests and once halfway
 * through an order. Guest access is a setting of the gateway, so it is switched on before the
 * first page loads. The two helpers do the common steps, and the tests then check where the user
 * ends up.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './support/test.ts'

const enterAsGuest = async (page: Page) => {
  await page.goto('/')
  await page.getByRole('button', { name: 'Register' }).click()
  await page.getByRole('button', { name: 'Continue as guest' }).click()
  await expect(page.getByText('We collect as little as we can')).toBeVisible()
  await page.getByRole('button', { name: 'Continue' }).click()
  // The tests go on with `page.goto`, which could cut off an entry that is still under way.
  await expect(page).toHaveURL('/home')
}

/**
 * Stops at the click on 'Sign up', as the outcome differs: a refused address in one test, a new
 * account in the other.
 */
const fillForm = async (page: Page, email: string) => {
  await page.getByLabel('Email').fill(email)
  await page.getByLabel('First Name').fill('Gus')
  await page.getByLabel('Last Name').fill('Holm')
  // Exact, since a part of a label is enough otherwise, in capitals or not, and the field for the
  // confirmation could match too.
  await page.getByLabel('Password *', { exact: true }).fill('Sommer-27')
  await page.getByLabel('Confirm password').fill('Sommer-27')
  await page.getByRole('button', { name: 'Sign up' }).click()
}

test('A guest registers for a page that is closed to guests, and gets back to it', async ({
  page,
  gateway,
}) => {
  // Nobody signs in as this user, who is there to have an e-mail address that is already taken.
  const { context } = await gateway.addUser()
  await gateway.setSettings({ APP_NAME: 'Orlan', USE_GUEST_ACCESS: 'true' })
  await enterAsGuest(page)
  await page.goto('/stamps')
  await expect(page.getByText('Please login/sign up to earn points')).toBeVisible()
  await fillForm(page, context.email)
  await expect(page.getByRole('alert')).toHaveText(
    'There is already an account with this e-mail address.',
  )

  // The other fields still hold what was entered before the refusal.
  await page.getByLabel('Email').fill('gus@site.example')
  await gateway.script({ call: 'POST /v2/user/guesttoregisteruser', lost: true })
  await page.getByRole('button', { name: 'Sign up' }).click()
  await expect(page.getByText('You will soon receive a verification email')).toBeVisible()
  // Waits from before the click, so that the page is noticed even if it is left again at once.
  const closedPage = page.waitForURL('/stamps')
  await page.getByRole('button', { name: 'Continue' }).click()
  await closedPage
})

test('A guest who registers to order goes on with their cart, as an order of their own', async ({
  page,
  gateway,
}) => {
  await gateway.setSettings({ APP_NAME: 'Orlan', USE_GUEST_ACCESS: 'true' })
  await enterAsGuest(page)
  await page.goto('/order')
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await page.getByRole('button', { name: 'Add Roasted tomato soup' }).click()
  await page.getByRole('button', { name: /View in cart.*€/ }).click()
  await page.getByRole('button', { name: 'Continue', exact: true }).click()
  await fillForm(page, 'gus@site.example')
  await expect(page.getByText('You will soon receive a verification email')).toBeVisible()
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByRole('button', { name: /Pay now.*€4.20/ })).toBeVisible()
  const drafts = await gateway.getCalls('POST /v1/order/draft')
  const bodies = drafts.map(({ body }) => body as { orderId?: number; trackingId: string })
  // The first draft is the guest's, the last the registered user's. With a single draft both would
  // be the same, and this would fail.
  expect(bodies.at(0)?.trackingId).not.toBe(bodies.at(-1)?.trackingId)
})

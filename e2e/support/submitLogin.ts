import type { Page } from '@playwright/test'
import type { User } from '../../gateway/users.ts'

/** Fills in the login page, as one of the accounts that `gateway.addUser` makes. */
export const submitLogin = async (page: Page, { context, password }: User) => {
  await page.getByLabel('Email').fill(context.email)
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByLabel('Password').fill(password)
  await page.getByRole('button', { name: 'Login' }).click()
}

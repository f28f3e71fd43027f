import type { Page } from '@playwright/test'
import type { User } from '../../gateway/users.ts'

/** Opens a page and signs in by hand, as one of the accounts that `gateway.addUser` makes. */
export const signIn = async (page: Page, { context, password }: User, path = '/') => {
  await page.goto(path)
  await page.getByLabel('Email').fill(context.email)
  await page.getByRole('button', { name: 'Continue' }).click()
  await page.getByLabel('Password').fill(password)
  await page.getByRole('button', { name: 'Login' }).click()
}

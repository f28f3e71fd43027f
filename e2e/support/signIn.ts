import type { Page } from '@playwright/test'
import type { User } from '../../gateway/users.ts'
import { submitLogin } from './submitLogin.ts'

/** Opens a page and signs in by hand. */
export const signIn = async (page: Page, user: User, path = '/') => {
  await page.goto(path)
  await submitLogin(page, user)
}

import { expect, type Page } from '@playwright/test'
import { IdentityProvider } from '@/helpers/constants/IdentityProvider'
import type { GatewayClient } from './createGatewayClient.ts'

/** Leads somebody new to the sign-in page of their organisation. Gives their password there. */
export const goToProvider = async (page: Page, gateway: GatewayClient, email: string) => {
  const { password } = await gateway.addUser({
    context: { email },
    provider: IdentityProvider.NELTS,
  })
  await page.goto('/')
  await page.getByLabel('Email').fill(email)
  await page.getByRole('button', { name: 'Continue' }).click()
  await expect(page.getByLabel('E-mail')).toHaveValue(email)
  return password
}

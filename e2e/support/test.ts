import { test as base, expect } from '@playwright/test'
import { createGatewayClient, type GatewayClient } from './createGatewayClient.ts'
import { type PhoneSystem, playShell } from './playShell.ts'
import { gatewayPort } from './ports.ts'

interface Fixtures {
  gateway: GatewayClient
  /** To be called before the app is opened: it then runs in the shell of a phone. */
  playShell: (system: PhoneSystem) => ReturnType<typeof playShell>
}

/** A journey has a host name of its own, and fails when the back end had to refuse one of its calls. */
export const test = base.extend<Fixtures>({
  baseURL: async ({ baseURL }, use, { testId }) =>
    use(baseURL?.replace('localhost', `${testId}.localhost`)),
  gateway: [
    async ({ baseURL }, use) => {
      const { hostname } = new URL(baseURL ?? '')
      const gateway = createGatewayClient(`http://127.0.0.1:${gatewayPort}`, hostname)
      await gateway.reset()
      await use(gateway)
      expect(await gateway.getFaults(), 'calls that the back end had to refuse').toEqual([])
    },
    { auto: true },
  ],
  playShell: async ({ browser, context }, use) => {
    // What the in-app browser stores is its own.
    const webContext = await browser.newContext()
    await use(async system => playShell(context, await webContext.newPage(), system))
    await webContext.close()
  },
})

export { expect }

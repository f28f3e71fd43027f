import { test as base, expect } from '@playwright/test'
import { createGatewayClient, type GatewayClient } from './createGatewayClient.ts'
import { gatewayPort } from './ports.ts'

/** A journey has a host name of its own, and fails when the back end had to refuse one of its calls. */
export const test = base.extend<{ gateway: GatewayClient }>({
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
})

export { expect }

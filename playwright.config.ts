import { defineConfig } from '@playwright/test'
import { avoidMidnight } from './build/avoidMidnight.ts'
import { chromiumOptions } from './build/chromiumOptions.ts'
import { appPort } from './e2e/support/ports.ts'

avoidMidnight()

export default defineConfig({
  testDir: 'e2e',
  outputDir: '.cache/journeys',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Time for a busy machine: what does not appear fails within `expect.timeout`.
  timeout: 60_000,
  expect: { timeout: 5_000 },
  reporter: [['list'], ['json', { outputFile: '.cache/journeys.json' }]],
  use: {
    launchOptions: chromiumOptions,
    viewport: { width: 375, height: 667 },
    locale: 'en-US',
    // It loads the whole app once more for each journey: those that are about it, or a usual visit, have it.
    serviceWorkers: 'block',
    // Pictures of each moment take as long as the journeys themselves; the pages are there without.
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
  // The longest begin first, so that they don't go on alone at the end.
  projects: [
    { name: 'walks', testMatch: 'walk.spec.ts' },
    { name: 'journeys', testIgnore: 'walk.spec.ts' },
  ],
  webServer: {
    command: 'node --import tsx e2e/support/serve.ts',
    port: appPort,
  },
})

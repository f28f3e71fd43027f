import mediaMinmax from '@csstools/postcss-media-minmax'
import react from '@vitejs/plugin-react'
import { playwright } from '@vitest/browser-playwright'
import { defineConfig } from 'vitest/config'
import { avoidMidnight } from './build/avoidMidnight.ts'
import { chromiumOptions } from './build/chromiumOptions.ts'
import { createChunkGroups } from './build/chunkGroups.ts'
import { hostRulesPlugin } from './build/hostRulesPlugin.ts'
import { lightPagePlugin } from './build/lightPagePlugin.ts'
import { loaderFirstPlugin } from './build/loaderFirstPlugin.ts'
import { readSettings } from './build/readSettings.ts'
import { serviceWorkerPlugin } from './build/serviceWorkerPlugin.ts'
import { settingsPlugin } from './build/settingsPlugin.ts'
import { textsPlugin } from './build/textsPlugin.ts'

/** A phone, as in the journeys. */
const viewport = { width: 375, height: 667 }

/** What a test waits for is there by then, or never comes. */
const secondsToAppear = 5

if (process.env.VITEST) avoidMidnight()

export default defineConfig(({ mode }) => ({
  base: readSettings(mode).PUBLIC_URL || '/',
  plugins: [
    react(),
    settingsPlugin(),
    textsPlugin(),
    loaderFirstPlugin(),
    lightPagePlugin(),
    hostRulesPlugin(),
    serviceWorkerPlugin(),
  ],
  resolve: { tsconfigPaths: true },
  // Safari before 16.4 knows no ranges in media queries, and would take the layout of a desk.
  css: { postcss: { plugins: [mediaMinmax()] } },
  // All libraries are found at the start: one found later would reload the page, or a test.
  optimizeDeps: { entries: ['src/**/*.{ts,tsx}', '!src/workers'] },
  // What a journey leaves behind must not reload the pages of a running app.
  server: { watch: { ignored: ['**/.cache/**'] } },
  build: {
    target: 'es2022',
    reportCompressedSize: false,
    license: { fileName: 'licenses.md' },
    // Browsers that can't load ahead load in time.
    modulePreload: { polyfill: false },
    rolldownOptions: { output: { codeSplitting: { groups: createChunkGroups(process.cwd()) } } },
  },
  test: {
    include: ['src/**/*.test.{ts,tsx}'],
    setupFiles: ['build/testSetup.ts'],
    restoreMocks: true,
    silent: 'passed-only',
    expect: { poll: { timeout: secondsToAppear * 1000 } },
    reporters: ['default', 'json'],
    outputFile: { json: '.cache/tests.json' },
    browser: {
      enabled: true,
      headless: true,
      // A busy machine takes minutes to open it.
      connectTimeout: 300_000,
      screenshotFailures: false,
      provider: playwright({
        launchOptions: chromiumOptions,
        actionTimeout: secondsToAppear * 1000,
        // No higher than the frame in which a test runs: a click must not land below it.
        contextOptions: { viewport: { ...viewport, width: 1280 } },
      }),
      instances: [{ browser: 'chromium', viewport }],
    },
  },
}))

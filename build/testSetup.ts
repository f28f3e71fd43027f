import { afterEach, vi } from 'vitest'
import { cleanup } from 'vitest-browser-react'
import { cutOffBackEnd } from '../src/helpers/fetch/fakeBackEnd.ts'
import { runningCalls } from '../src/helpers/fetch/runningCalls.ts'
import type { Settings } from '../src/helpers/settings/defaultSettings.ts'
import { schedulers } from '../src/helpers/store/schedulers.ts'
import { session } from '../src/helpers/tokens/session.ts'

const deleteDatabase = (name: string) =>
  new Promise(resolve => {
    const request = indexedDB.deleteDatabase(name)
    request.onsuccess = resolve
    request.onblocked = resolve
  })

// Files that run one after the other in one window share what the browser keeps.
localStorage.clear()
sessionStorage.clear()
for (const { name } of await indexedDB.databases()) if (name) await deleteDatabase(name)

// Addresses that no test reaches: each one answers its calls itself.
const settings: Partial<Settings> = {
  API_HOST: 'https://gateway.example',
  SUBSCRIPTION_KEY: 'main-key',
  DSP_API_HOST: 'https://gateway.example/accounts',
  DSP_SUBSCRIPTION_KEY: 'account-key',
  ZARN_API_HOST: 'https://food.example',
  ZARN_SUBSCRIPTION_KEY: 'food-key',
  CLIENT_ID: 'test-client',
  HOST: 'https://app.example',
  // That of the stand-in back end, from the test's own server.
  GOOGLE_MAPS_SCRIPT: '/gateway/maps.js',
}

const element = document.createElement('script')
element.type = 'application/json'
element.id = 'settings'
element.textContent = JSON.stringify(settings)
document.head.append(element)

const { waitFor } = vi
// A second is too short for a busy machine: as long as for all else that a test waits for.
vi.waitFor = (callback, options = 5000) => waitFor(callback, options)

/** What waits for a timer that a failed test has faked, or for nothing at all, never ends. */
const secondsToEnd = 2

// Whatever a page still does after its test would reach the next one.
afterEach(async () => {
  vi.useRealTimers()
  await cleanup()
  cutOffBackEnd()
  for (const timer of schedulers.values()) timer.clear()
  const end = performance.now() + secondsToEnd * 1000
  do await scheduler.postTask(() => {}, { priority: 'background' })
  while (runningCalls.areAny() && performance.now() < end)
  session.end()
})

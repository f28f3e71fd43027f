/*
 * Runs the checks one after the other, each as a process of its own that writes straight to this
 * terminal, and reports the first that ends badly. At the end it adds up the passed tests from two
 * JSON reports.
 */
import { spawnSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { installChromium } from '../build/installChromium.ts'
import { fail } from './prepare.mjs'

const steps = [
  { name: 'Types', command: 'tsc' },
  { name: 'Lint', command: 'biome check --error-on-warnings' },
  { name: 'Tests', command: 'vitest run' },
  { name: 'Build', command: 'vite build --logLevel warn' },
  { name: 'Journeys', command: 'playwright test' },
]

if (!installChromium()) {
  fail('The tests need Chromium. Install it, or name one: CHROMIUM=/path/to/chromium npm test')
}

for (const { name, command } of steps) {
  console.log(`\n── ${name}`)
  const started = Date.now()
  const { status } = spawnSync(`npx --no-install ${command}`, { shell: true, stdio: 'inherit' })
  // A process that a signal ended has the status null, so it counts as failed too.
  if (status !== 0) fail(`${name}: failed.`)
  console.log(`${name}: ${((Date.now() - started) / 1000).toFixed(1)} s`)
}

const read = (file: string) => JSON.parse(readFileSync(file, 'utf8'))
const tests: number = read('.cache/tests.json').numPassedTests
const journeys: number = read('.cache/journeys.json').stats.expected
console.log(`\n${tests + journeys} passed, 0 failed`)

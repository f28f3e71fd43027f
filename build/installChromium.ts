import { spawnSync } from 'node:child_process'
import { findWholeChromium } from './findChromium.ts'

const run = (command: string, ...parameters: string[]) =>
  spawnSync(command, parameters, { stdio: ['ignore', 'ignore', 'inherit'] }).status === 0

const installFromSystem = () => {
  const isRoot = process.getuid?.() === 0
  const aptGet = (...parameters: string[]) =>
    isRoot ? run('apt-get', ...parameters) : run('sudo', '-n', 'apt-get', ...parameters)
  if (!aptGet('update') || !aptGet('install', '-y', 'chromium')) return false
  // Some systems don't have it: the tests take longer without.
  aptGet('install', '-y', 'chromium-headless-shell')
  return true
}

/** The tests run in Chromium: true when there is one, installed from the system's packages if need be. */
export const installChromium = () => {
  if (findWholeChromium()) return true
  console.log('Installing Chromium for the tests …')
  return process.platform === 'linux' && installFromSystem() && findWholeChromium() !== undefined
}

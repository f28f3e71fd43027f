import { spawnSync } from 'node:child_process'
import { findChromium } from './findChromium.ts'

const run = (command: string, ...parameters: string[]) =>
  spawnSync(command, parameters, { stdio: ['ignore', 'ignore', 'inherit'] }).status === 0

const installFromSystem = () => {
  const isRoot = process.getuid?.() === 0
  const aptGet = (...parameters: string[]) =>
    isRoot ? run('apt-get', ...parameters) : run('sudo', '-n', 'apt-get', ...parameters)
  return aptGet('update') && aptGet('install', '-y', 'chromium')
}

/** The tests run in Chromium: true when there is one, installed from the system's packages if need be. */
export const installChromium = () => {
  if (findChromium()) return true
  console.log('Installing Chromium for the tests …')
  return process.platform === 'linux' && installFromSystem() && findChromium() !== undefined
}

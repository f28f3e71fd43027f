import { browserDevice } from './browserDevice'
import type { Device } from './types'

declare global {
  interface Window {
    /** A shell puts its bridge there before the app's first script. */
    Capacitor?: { isNativePlatform?: () => boolean }
  }
}

/** The machine on which the app runs: a browser until start-up has found the shell of a phone. */
export let device: Device = browserDevice

/** Whether a phone's shell is around the app: known before its plug-ins have loaded. */
export const isInShell = () => Boolean(window.Capacitor?.isNativePlatform?.())

export const provideDevice = (machine: Device) => {
  device = machine
}

/** Loads what only a shell needs; in a browser there is nothing to wait for. */
export const findDevice = async () => {
  if (!isInShell()) return
  const { phoneDevice } = await import('./phoneDevice')
  provideDevice(phoneDevice)
}

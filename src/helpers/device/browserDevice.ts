import { withoutQuery } from '@/helpers/fetch/withoutQuery'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import type { Device } from './types'

const getCameraPermission = async () => {
  const { state } = await navigator.permissions.query({ name: 'camera' })
  return state
}

const listenToNothing = () => () => {}

const downloadFile = async (file: File) => {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(file)
  link.download = file.name
  document.body.append(link)
  link.click()
  link.remove()
  // Safari reads the file only when the user has agreed to the download.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}

/** Prints a page of its own, once its pictures are there. */
const printPage = async (html: string) => {
  const frame = document.createElement('iframe')
  frame.style.cssText = 'position: fixed; width: 0; height: 0; border: 0'
  frame.srcdoc = html
  const loaded = new Promise(resolve => frame.addEventListener('load', resolve))
  document.body.append(frame)
  await loaded
  frame.contentWindow?.print()
  // Some browsers print after `print` has returned, and don't say when.
  setTimeout(() => frame.remove(), 60_000)
}

export const browserDevice: Device = {
  platform: 'web',
  isNative: false,
  hideSplashScreen: () => {},

  openInAppBrowser: async url => {
    // Any other scheme might run a script in the app's own name.
    if (!isExternalLink({ to: url })) throw new Error(`Not a web address: ${withoutQuery(url)}`)
    window.location.assign(url)
    // This page stays until the other one is there, and the back button may bring it back as it was.
    // Pressed before that, the button ends the way there. Nothing tells of one that was stopped.
    await new Promise(resolve => {
      window.addEventListener('pageshow', resolve, { once: true })
      window.addEventListener('popstate', resolve, { once: true })
      setTimeout(resolve, 10_000)
    })
  },
  closeInAppBrowser: async () => {},
  openSystemView: async (url, windowName) => {
    window.open(url, windowName, 'noopener')
  },

  getCameraPermission,
  requestCameraPermission: getCameraPermission,

  shareFile: downloadFile,
  print: printPage,

  onKeyboardChange: listenToNothing,
  onUrlOpen: listenToNothing,
  onBackButton: listenToNothing,
}

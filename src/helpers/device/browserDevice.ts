import { withoutQuery } from '@/helpers/fetch/withoutQuery'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { downloadFile } from './downloadFile'
import { printPage } from './printPage'
import type { Device } from './types'

const getCameraPermission = async () => {
  const { state } = await navigator.permissions.query({ name: 'camera' })
  return state
}

const listenToNothing = () => () => {}

export const browserDevice: Device = {
  platform: 'web',
  isNative: false,
  hideSplashScreen: () => {},

  openInAppBrowser: async url => {
    // Any other scheme might run a script in the app's own name.
    if (!isExternalLink({ to: url })) throw new Error(`Not a web address: ${withoutQuery(url)}`)
    window.location.assign(url)
    // This page stays until the other one is there, and the back button may bring it back as it was.
    // Pressed before that, the button ends the way there.
    await new Promise(resolve => {
      window.addEventListener('pageshow', resolve, { once: true })
      window.addEventListener('popstate', resolve, { once: true })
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

import { App } from '@capacitor/app'
import { Browser } from '@capacitor/browser'
import { Camera } from '@capacitor/camera'
import { Capacitor, type PluginListenerHandle } from '@capacitor/core'
import { Directory, Filesystem } from '@capacitor/filesystem'
import { DefaultWebViewOptions, InAppBrowser } from '@capacitor/inappbrowser'
import { Keyboard } from '@capacitor/keyboard'
import { Share } from '@capacitor/share'
import { SplashScreen } from '@capacitor/splash-screen'
import { Printer } from '@capgo/capacitor-printer'
import { encodeBase64 } from '@/helpers/encoding/encodeBase64'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { phonePush } from './phonePush'
import { phoneScanner } from './phoneScanner'
import type { Device } from './types'

const subscribe = (handle: Promise<PluginListenerHandle>) => () => {
  handle.then(({ remove }) => remove())
}

const shareFile = async (file: File) => {
  const data = await encodeBase64(file)
  // A name from the back end must not lead to another folder.
  const path = file.name.replaceAll(/[/\\]/g, '_')
  // Other apps can read files in the cache folder, and the system empties it.
  const { uri } = await Filesystem.writeFile({ path, data, directory: Directory.Cache })
  // Giving up in the phone's own sheet is no failure.
  await Share.share({ files: [uri] }).catch(() => {})
}

/** A phone or tablet, through the plug-ins of its shell. */
export const phoneDevice: Device = {
  platform: Capacitor.getPlatform() === 'ios' ? 'ios' : 'android',
  isNative: true,
  hideSplashScreen: () => SplashScreen.hide(),

  openInAppBrowser: async (url, { loadstart, loadstop, exit } = {}) => {
    InAppBrowser.removeAllListeners()
    // The plug-in doesn't say when a page starts to load.
    await InAppBrowser.addListener('browserPageNavigationCompleted', ({ url = '' }) => {
      loadstart?.(url)
      loadstop?.(url)
    })
    await InAppBrowser.addListener('browserClosed', () => exit?.())
    // A phone may end that page without a word, and open no other one after it. Within seconds, it covers
    // the app: from then on, only somebody who has lost it can tap there.
    if (exit) {
      waitSeconds(4).then(() =>
        document.addEventListener('click', exit, { once: true, capture: true }),
      )
    }
    // Nobody must find the account of the last user, so nothing is kept between two visits.
    const { android, iOS } = DefaultWebViewOptions
    await InAppBrowser.openInWebView({
      url,
      options: {
        ...DefaultWebViewOptions,
        clearCache: true,
        clearSessionCache: true,
        showURL: false,
        android: { ...android, allowZoom: false },
        iOS: { ...iOS, enableViewportScale: false },
      },
    })
  },
  closeInAppBrowser: () => {
    // Until its window has gone, the page goes on telling where it is.
    InAppBrowser.removeAllListeners()
    return InAppBrowser.close()
  },
  openSystemView: (url, windowName, toolbarColor) =>
    Browser.open({ url, windowName, toolbarColor }),

  getCameraPermission: async () => (await Camera.checkPermissions()).camera,
  requestCameraPermission: async () =>
    (await Camera.requestPermissions({ permissions: ['camera'] })).camera,
  scanner: phoneScanner,

  shareFile,
  share: async ({ title, url }) => {
    await Share.share({ title, url, dialogTitle: title })
  },
  // The system's preview keeps or shares it as a PDF, too.
  print: html =>
    Printer.printHtml({
      name: document.title,
      html: `<!doctype html><meta charset="utf-8"><style>@page { size: A4 }</style>${html}`,
    }),
  push: Capacitor.isPluginAvailable('PushNotifications') ? phonePush : undefined,

  onKeyboardChange: listener => {
    const stopShow = subscribe(Keyboard.addListener('keyboardDidShow', () => listener(true)))
    const stopHide = subscribe(Keyboard.addListener('keyboardDidHide', () => listener(false)))
    return () => {
      stopShow()
      stopHide()
    }
  },
  onUrlOpen: listener =>
    subscribe(
      App.addListener('appUrlOpen', ({ url }) => {
        // An iPhone leaves the page with the link in front of the app. Mostly, there is none.
        Browser.close().catch(() => {})
        listener(url)
      }),
    ),
  onBackButton: listener =>
    subscribe(App.addListener('backButton', ({ canGoBack }) => listener(canGoBack))),
  minimize: () => App.minimizeApp(),
}

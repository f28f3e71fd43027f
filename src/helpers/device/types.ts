export type Permission = 'granted' | 'denied' | 'prompt' | 'prompt-with-rationale' | 'limited'
type Unsubscribe = () => void

export interface PushMessage {
  title?: string
  body?: string
  /** What the sender put in, as it came. */
  data?: { title?: string; body?: string; aps?: { alert?: string } }
}

export interface PushListeners {
  onToken: (token: string) => void
  /** A message that arrives while the app is open: the system does not show it then. */
  onMessage: (message: PushMessage) => void
  /** The user acted on a message. */
  onAction: (event: unknown) => void
  onError: (error: unknown) => void
}

export interface PushService {
  getDeviceId: () => Promise<string>
  getPermission: () => Promise<Permission>
  requestPermission: () => Promise<Permission>
  listen: (listeners: PushListeners) => Promise<void>
  /** Asks for a token, which the listeners get. */
  register: () => Promise<void>
  /** No more messages are shown, also where the back end has yet to hear of it. */
  unregister: () => Promise<void>
  removeListeners: () => Promise<void>
  /** Shows a notification of the app's own. */
  notify: (message: { title: string; body: string }) => Promise<void>
}

/** What the user does in the in-app browser. */
export interface BrowserListeners {
  loadstart?: (url: string) => void
  loadstop?: (url: string) => void
  exit?: () => void
}

/** Reads codes with a camera that shows behind the page, where this lets it through. */
export interface CodeScanner {
  /** Hands over each code again and again while it is seen. Ends only when scanning fails. */
  start: (onCode: (text: string) => void) => Promise<never>
  stop: () => void
}

/** All that the app wants of the machine on which it runs. */
export interface Device {
  platform: 'web' | 'ios' | 'android'
  /** Whether the app runs in the shell of a phone or tablet. */
  isNative: boolean
  hideSplashScreen: () => void

  /**
   * Opens a page that leads back to the app, such as a sign-in. A shell shows it in front of the
   * app, which can watch and close it; in a browser it takes the app's place.
   */
  openInAppBrowser: (url: string, listeners?: BrowserListeners) => Promise<void>
  closeInAppBrowser: () => Promise<void>
  /** Opens any other outside page, beside the app. */
  openSystemView: (url: string, windowName: string, toolbarColor: string) => Promise<void>

  getCameraPermission: () => Promise<Permission>
  requestCameraPermission: () => Promise<Permission>
  /** Absent in a browser, where the page itself reads the camera. */
  scanner?: CodeScanner

  /** Offers a file to other apps, or in a browser as a download. */
  shareFile: (file: File) => Promise<void>
  /** The system's share sheet; absent in a browser. */
  share?: (link: { title: string; url: string }) => Promise<void>
  print: (html: string) => Promise<void>
  /** Absent where no push message can arrive. */
  push?: PushService

  onKeyboardChange: (listener: (isVisible: boolean) => void) => Unsubscribe
  /** A link of another app led here. */
  onUrlOpen: (listener: (url: string) => void) => Unsubscribe
  onBackButton: (listener: (canGoBack: boolean) => void) => Unsubscribe
  /** Shows what was there before the app; absent where the system does that. */
  minimize?: () => Promise<void>
}

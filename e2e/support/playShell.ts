import { readFileSync } from 'node:fs'
import type { BrowserContext, Page } from '@playwright/test'

export type PhoneSystem = 'android' | 'ios'

interface PushMessage {
  title: string
  body: string
}

/** What the app asks of a plug-in. */
interface PluginCall {
  callbackId: string
  pluginId: string
  methodName: string
  options: { eventName: string; url: string; notifications: PushMessage[] }
}

interface Bridge {
  fromNative: (result: object) => void
}

const android = 'node_modules/@capacitor/android/capacitor/src/main/assets'
const bridge = readFileSync(`${android}/native-bridge.js`, 'utf8')

const entrances = {
  android: 'window.androidBridge = { postMessage: text => callPlugin(JSON.parse(text)) }',
  ios: 'window.webkit = { messageHandlers: { bridge: { postMessage: callPlugin } } }',
}

/**
 * Puts the pages of a context into the shell of a phone. The bridge is the real one; behind it, the
 * plug-ins do what their own sources do, as far as the app uses them.
 */
export const playShell = async (context: BrowserContext, web: Page, system: PhoneSystem) => {
  const phone = {
    /** The page of the in-app browser, in front of the app; "about:blank" while there is none. */
    web,
    /** The splash screen covers the app until it says that it is there. */
    isCovered: true,
    isRegistered: false,
    /** The notifications of the app's own. */
    shown: [] as PushMessage[],
  }
  const listeners = new Map<string, { page: Page; pluginId: string; eventName: string }>()
  /** Android holds on to them until somebody listens. */
  const unheard: PushMessage[] = []

  const answer = (page: Page, callbackId: string, data: unknown = {}) => {
    const result = { callbackId, success: true, data }
    const work = page.evaluate(
      given => (window.Capacitor as unknown as Bridge).fromNative(given),
      result,
    )
    // The page may have gone since.
    return work.catch(() => {})
  }
  const emit = async (name: string, data = {}) => {
    const heard = [...listeners].filter(([, { eventName }]) => eventName === name)
    await Promise.all(heard.map(([callbackId, { page }]) => answer(page, callbackId, data)))
    return heard.length > 0
  }
  const push = async (message: PushMessage) => {
    const isHeard = await emit('pushNotificationReceived', message)
    if (!isHeard && system === 'android') unheard.push(message)
  }

  const tellAddress = (url: string) => emit('browserPageNavigationCompleted', { url })
  web.on('load', () => tellAddress(web.url()))
  web.on('request', request => {
    const isPage = request.isNavigationRequest() && request.frame() === web.mainFrame()
    // An iPhone tells only of pages that have loaded.
    if (system === 'android' && isPage && request.method() === 'GET') tellAddress(request.url())
  })

  const plugins: Record<string, Record<string, (options: PluginCall['options']) => unknown>> = {
    App: {},
    Browser: {},
    Device: { getId: () => ({ identifier: 'phone-1' }) },
    InAppBrowser: {
      openInWebView: async ({ url }) => {
        await web.goto(url)
      },
      close: async () => {
        await web.goto('about:blank')
      },
    },
    Keyboard: {},
    LocalNotifications: {
      schedule: ({ notifications }) => {
        phone.shown.push(...notifications)
      },
    },
    PushNotifications: {
      checkPermissions: () => ({ receive: 'granted' }),
      register: () => {
        phone.isRegistered = true
        emit('registration', { value: 'token-1' })
      },
      unregister: () => {
        phone.isRegistered = false
      },
    },
    SplashScreen: {
      hide: () => {
        phone.isCovered = false
      },
    },
  }

  await context.exposeBinding('callPlugin', async ({ page }, call: PluginCall) => {
    const { callbackId, pluginId, methodName, options } = call
    if (methodName === 'addListener') {
      listeners.set(callbackId, { page, pluginId, eventName: options.eventName })
      if (options.eventName === 'pushNotificationReceived') unheard.splice(0).forEach(push)
      return
    }
    if (methodName === 'removeAllListeners') {
      for (const [id, listener] of listeners)
        if (listener.pluginId === pluginId) listeners.delete(id)
    }
    const data = await plugins[pluginId]?.[methodName]?.(options)
    await answer(page, callbackId, data)
  })
  const headers = Object.entries(plugins).map(([name, methods]) => ({
    name,
    methods: [
      { name: 'addListener' },
      { name: 'removeListener' },
      ...['removeAllListeners', ...Object.keys(methods)].map(method => ({
        name: method,
        rtype: 'promise',
      })),
    ],
  }))
  await context.addInitScript(
    `${entrances[system]}; ${bridge}; Capacitor.PluginHeaders = ${JSON.stringify(headers)}`,
  )
  return { phone, emit, push }
}

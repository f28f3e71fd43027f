/*
 * Drives the phone device through a fake native bridge, so that the code of the Capacitor packages
 * runs up to the point where it would leave the page. Calls are answered from a table by plug-in
 * and method, and listeners are kept by event name for the test to fire. The steps share this
 * state and their order matters: one of them replaces an answer, and several look at the last
 * call.
 */
import { expect, test, vi } from 'vitest'
import { device, findDevice } from './device'

/** The plug-ins of a shell, as the page reaches them through its bridge. */
const plugins: Record<string, Record<string, unknown>> = {
  App: {},
  BarcodeScanner: { startScan: {}, stopScan: {}, removeAllListeners: {} },
  Browser: { close: {} },
  Filesystem: { writeFile: { uri: 'file:///cache/plan.txt' } },
  InAppBrowser: { openInWebView: {}, removeAllListeners: {} },
  Printer: { printHtml: {} },
  PushNotifications: { register: {} },
  Share: { share: {} },
}
const listeners: Record<string, (event: object) => void> = {}
/**
 * A promise in the table is waited for, so one that never settles stands for a plug-in that hangs.
 */
const call = vi.fn(async (plugin: string, method: string, _options: object) => {
  return plugins[plugin]?.[method]
})

const bridge = {
  isNativePlatform: () => true,
  PluginHeaders: Object.entries(plugins).map(([name, answers]) => ({
    name,
    methods: [
      ...Object.keys(answers).map(method => ({ name: method, rtype: 'promise' })),
      { name: 'addListener', rtype: 'callback' },
    ],
  })),
  nativePromise: call,
  nativeCallback: async (
    _plugin: string,
    _method: string,
    { eventName }: { eventName: string },
    listener: (event: object) => void,
  ) => {
    // A later listener for the same event takes the place of the earlier one.
    listeners[eventName] = listener
    return eventName
  },
}

test('in the shell of a phone, its plug-ins do the work', async () => {
  // Must be there before findDevice loads the phone device, which reads the platform while it
  // loads; androidBridge makes that "android".
  Object.assign(window, { Capacitor: bridge, androidBridge: {} })
  await findDevice()
  expect(device).toMatchObject({ platform: 'android', isNative: true })
  // Push is offered only where the plug-in is available, which the bridge's headers decide.
  expect(device.push).toBeDefined()

  const onCode = vi.fn()
  // Not awaited here: the scan goes on until the error event below rejects it.
  const scan = device.scanner?.start(onCode)
  await vi.waitFor(() => expect(call.mock.lastCall).toContain('startScan'))
  // The second code has no value and must not reach onCode.
  listeners.barcodesScanned?.({ barcodes: [{ rawValue: 'table 7' }, {}] })
  expect(onCode.mock.calls).toEqual([['table 7']])
  listeners.scanError?.({ message: 'The camera is in use' })
  await expect(scan).rejects.toThrow('The camera is in use')

  await device.shareFile(new File(['Soup'], '../plan.txt'))
  const file = { path: '.._plan.txt', data: btoa('Soup'), directory: 'CACHE' }
  expect(call).toHaveBeenCalledWith('Filesystem', 'writeFile', file)
  // The shared address is the one that writeFile answered, not the path it was given.
  expect(call).toHaveBeenLastCalledWith('Share', 'share', { files: ['file:///cache/plan.txt'] })

  await device.print('<p>Größe</p>')
  expect(call).toHaveBeenLastCalledWith('Printer', 'printHtml', {
    name: document.title,
    html: expect.stringMatching(/utf-8.*A4.*<p>Größe<\/p>$/),
  })

  const loadstop = vi.fn()
  await device.openInAppBrowser('https://login.example', { loadstop })
  listeners.browserPageNavigationCompleted?.({ url: 'https://app.example/token-idp' })
  expect(loadstop).toHaveBeenCalledWith('https://app.example/token-idp')

  // Where the phone has killed the last page, the plug-in waits for that to close.
  plugins.InAppBrowser = { openInWebView: new Promise(() => {}) }
  // Comes before the opening, whose four-second wait has to run on the fake clock.
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  const exit = vi.fn()
  // Not awaited, as openInWebView never answers now.
  device.openInAppBrowser('https://pay.example', { exit })
  document.body.click()
  await vi.advanceTimersByTimeAsync(5000)
  vi.useRealTimers()
  // The first click came before the four seconds were over, when nothing listened for it. Five
  // seconds on, the next click counts as that of a user who is back in the app.
  expect(exit).not.toHaveBeenCalled()
  document.body.click()
  expect(exit).toHaveBeenCalledOnce()

  // The page with the link must not stay in front of the app.
  device.onUrlOpen(vi.fn())
  // The plug-in's listener is added asynchronously, so the event can't be fired straight away.
  await vi.waitFor(() => expect(listeners).toHaveProperty('appUrlOpen'))
  listeners.appUrlOpen?.({ url: 'app://site/fitbit' })
  await vi.waitFor(() => expect(call.mock.lastCall).toContain('Browser'))
})

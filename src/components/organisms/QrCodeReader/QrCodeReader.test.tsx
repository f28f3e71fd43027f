/*
 * Runs the reader in a real browser page, first with the browser's own camera and then with a
 * phone whose camera is played by the test. The two callbacks, the locators and the provided
 * device are shared, so they are reset around each test. The cases follow a scan from the opening,
 * by a click or by the caller, through a granted or refused camera to the report and the close.
 * They also fix who is told about a refusal: someone who clicked sees the alert, while a caller
 * that opens the scanner unasked only gets the callbacks.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { browserDevice } from '@/helpers/device/browserDevice'
import { provideDevice } from '@/helpers/device/device'
import type { Permission } from '@/helpers/device/types'
import { QrCodeReader, type QrCodeReaderProps } from './QrCodeReader'

const onQrCodeScan = vi.fn()
const onDismiss = vi.fn()

/**
 * The phone tests look at this outer element to tell whether the page is hidden. Props of a test
 * come last, so they replace the defaults.
 */
const Reader = (props: Partial<QrCodeReaderProps>) => (
  <div id="Page">
    <QrCodeReader
      title="Scan"
      label={key => key}
      onQrCodeScan={onQrCodeScan}
      onDismiss={onDismiss}
      {...props}
    />
  </div>
)

const button = page.getByRole('button', { name: 'Scan' })
const scanner = page.getByRole('dialog', { name: 'Scan' })
const alert = page.getByRole('alertdialog', { name: 'Ref: camera access request title' })

// A reset also drops an implementation given by a test, which clearing the calls alone would leave
// for the next one.
beforeEach(() => {
  onQrCodeScan.mockReset()
  onDismiss.mockReset()
})
// The device is shared by the whole module, so a phone left in place would change which scanner
// the next test gets.
afterEach(() => {
  vi.unstubAllGlobals()
  provideDevice(browserDevice)
})

test('reports a code before the camera once, then closes', async () => {
  await render(<Reader />)
  await button.click()
  await expect.element(scanner).toBeVisible()
  // Leaves time for the camera to start, a code to be found and the short delay before the scanner
  // closes.
  await vi.waitFor(() => expect(onDismiss).toHaveBeenCalled(), 10_000)
  await expect.element(scanner).not.toBeInTheDocument()
  expect(onQrCodeScan.mock.calls).toEqual([[{ response: 'table 7' }]])
  expect(onDismiss).toHaveBeenCalledOnce()
})

test('leaves the reading to a browser that knows how', async () => {
  class BarcodeDetector {
    /**
     * Without 'qr_code' in this list the detector is passed over and the bundled reader is loaded.
     */
    static getSupportedFormats = async () => ['ean_13', 'qr_code']
    detect = async () => [{ rawValue: 'from the browser' }]
  }
  vi.stubGlobal('BarcodeDetector', BarcodeDetector)
  await render(<Reader />)
  await button.click()
  await vi.waitFor(() =>
    expect(onQrCodeScan).toHaveBeenCalledWith({ response: 'from the browser' }),
  )
})

test('says so when the browser refuses the camera only then, to who has asked for it', async () => {
  const refusal = new DOMException('Not allowed by the user', 'NotAllowedError')
  // The permission check lets the scanner open here, and the refusal comes only when the camera is
  // started.
  vi.spyOn(navigator.mediaDevices, 'getUserMedia').mockRejectedValue(refusal)
  await render(<Reader isScanOpen />)
  await vi.waitFor(() => expect(onDismiss).toHaveBeenCalledOnce())
  expect(onQrCodeScan.mock.calls).toEqual([[{ error: 'Permission denied' }]])
  expect(alert.query()).toBeNull()
  await button.click()
  // The alert is held back while the scanner is open, so it shows only after the delayed close,
  // which has called onDismiss a second time.
  await expect.element(alert).toBeVisible()
  expect(onDismiss).toHaveBeenCalledTimes(2)
})

test('explains a refused camera after a click alone', async () => {
  const getCameraPermission = vi.fn(async () => 'denied' as const)
  provideDevice({ ...browserDevice, getCameraPermission })
  await render(<Reader isScanOpen />)
  await vi.waitFor(() => expect(getCameraPermission).toHaveBeenCalled())
  expect(alert.query()).toBeNull()
  expect(scanner.query()).toBeNull()
  await button.click()
  await alert.getByRole('button', { name: 'Ok' }).click()
  await expect.element(alert).not.toBeInTheDocument()
})

// The first render opens for the caller and explains nothing. Leaving isScanOpen out at the end of
// each round matters: the effect runs only when the value changes, so a second "user" in a row
// would do nothing.
test('explains a refused camera also to who has clicked another button for it, each time', async () => {
  provideDevice({ ...browserDevice, getCameraPermission: async () => 'denied' })
  const { rerender } = await render(<Reader isScanOpen />)
  for (const count of [1, 2]) {
    await rerender(<Reader isScanOpen="user" />)
    await alert.getByRole('button', { name: 'Ok' }).click()
    expect(onDismiss).toHaveBeenCalledTimes(count)
    await rerender(<Reader />)
  }
})

test('stays closed when the caller says so, and opens and closes at its word', async () => {
  const onOpen = vi.fn(() => true)
  const { rerender } = await render(<Reader onOpen={onOpen} />)
  await button.click()
  await vi.waitFor(() => expect(onOpen).toHaveBeenCalled())
  expect(scanner.query()).toBeNull()
  // Without preventCloseAfterScan a code before the camera could close the scanner before the
  // caller does.
  await rerender(<Reader isScanOpen preventCloseAfterScan />)
  await expect.element(scanner).toBeVisible()
  await rerender(<Reader preventCloseAfterScan />)
  await expect.element(scanner).not.toBeInTheDocument()
})

/** A phone whose camera sees what the test says. */
const startPhone = (permission: Permission = 'granted') => {
  // `see` does nothing until the scanner starts and puts its own callback there.
  const phone = { see: (_code: string) => {}, stop: vi.fn() }
  provideDevice({
    ...browserDevice,
    isNative: true,
    requestCameraPermission: async () => permission,
    scanner: {
      start: onCode => {
        phone.see = onCode
        // Never settles, like a scan that runs until it is stopped.
        return new Promise(() => {})
      },
      stop: phone.stop,
    },
  })
  return phone
}

test('on a phone the page comes back before the code is reported', async () => {
  const phone = startPhone()
  const { container } = await render(<Reader />)
  const isShown = () => container.firstElementChild?.checkVisibility({ visibilityProperty: true })
  await button.click()
  await vi.waitFor(() => expect(isShown()).toBe(false))
  // An expectation that fails in here throws inside the callback, so the test looks at the mock's
  // results later: one entry of type 'return' means that both held and that the second 'table 7'
  // was ignored.
  onQrCodeScan.mockImplementation(() => {
    expect(isShown()).toBe(true)
    expect(onDismiss).toHaveBeenCalledOnce()
  })
  phone.see('table 7')
  phone.see('table 7')
  expect(onQrCodeScan.mock.results).toMatchObject([{ type: 'return' }])
  expect(onQrCodeScan).toHaveBeenCalledWith({ response: 'table 7' })
  expect(phone.stop).toHaveBeenCalledOnce()
})

test('on a phone that refuses the camera, the page stays', async () => {
  startPhone('denied')
  await render(<Reader />)
  await button.click()
  await vi.waitFor(() => expect(onDismiss).toHaveBeenCalledOnce())
  expect(onQrCodeScan.mock.calls).toEqual([[{ error: 'Permission denied' }]])
  await expect.element(button).toBeVisible()
})

test('goes on from code to code, counts one that stays in view once, until it is closed', async () => {
  const phone = startPhone()
  // Only the date stands still; real timers keep the waiting and the rendering going.
  vi.useFakeTimers({ toFake: ['Date'] })
  await render(<Reader preventCloseAfterScan timeBetweenScans={2000} />)
  await button.click()
  await vi.waitFor(() => expect(scanner.query()?.checkVisibility()).toBe(true))
  for (const [code, wait] of [
    ['soup', 0],
    ['soup', 2000],
    ['bread', 1],
    ['bread', 1500],
    ['bread', 1500],
    ['bread', 2001],
  ] as const) {
    // With 2000 ms between scans, soup is taken at 0 and still counts as in view at 2000. Bread is
    // taken at 2001, just over the limit after soup. At 3501 and 5001 it is in view, each time
    // within 2000 of the last sight, though 5001 is 3000 after it was taken. At 7002 it has been
    // away for 2001, so it counts again.
    vi.setSystemTime(Date.now() + wait)
    phone.see(code)
  }
  expect(onQrCodeScan.mock.calls).toEqual([
    [{ response: 'soup' }],
    [{ response: 'bread' }],
    [{ response: 'bread' }],
  ])
  await scanner.getByRole('button', { name: 'close' }).click()
  expect(onDismiss).toHaveBeenCalledOnce()
  await vi.waitFor(() => expect(phone.stop).toHaveBeenCalledOnce())
})

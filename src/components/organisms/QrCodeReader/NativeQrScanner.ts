import { device } from '@/helpers/device/device'
import { permissionDenied, type Scan } from './useScan'

const showCamera = (isShown: boolean) =>
  document.documentElement.toggleAttribute('data-camera', isShown)

const stop = () => {
  showCamera(false)
  device.scanner?.stop()
}

const scan: Scan = async (onCode, signal) => {
  if ((await device.requestCameraPermission()) !== 'granted') throw new Error(permissionDenied)
  if (signal.aborted) return
  signal.addEventListener('abort', stop)
  showCamera(true)
  await device.scanner?.start(onCode)
}

/** The scanner of a phone: its camera shows behind the page, which hides for as long. */
export const NativeQrScanner = { scan, stop }

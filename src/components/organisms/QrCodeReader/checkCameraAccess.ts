import { device } from '@/helpers/device/device'

/** Whether a scanner may open: only a refusal that is known speaks against it. */
export const checkCameraAccess = async () => {
  // It asks its users anew each time, so an earlier answer says nothing.
  if (navigator.userAgent.includes('Firefox')) return true
  // Where nobody can tell, the scanner finds out by itself.
  const permission = await device.getCameraPermission().catch(() => 'prompt')
  if (permission !== 'denied') return true
  return device.isNative && (await device.requestCameraPermission()) !== 'denied'
}

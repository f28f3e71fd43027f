import { device } from './device'

/** An iPhone or iPad whose system draws over the lower edge: in the shell, or any iPad. */
export const isIosMobile = () => {
  const { userAgent, maxTouchPoints } = navigator
  // An iPad calls itself a Mac, but no Mac is touched.
  const isIpad = /iPad/.test(userAgent) || (/Macintosh/.test(userAgent) && maxTouchPoints > 1)
  return device.platform === 'ios' || isIpad
}

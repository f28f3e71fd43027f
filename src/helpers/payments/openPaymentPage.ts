import { device } from '@/helpers/device/device'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { getPublicUrl } from '@/helpers/links/getPublicUrl'
import { settings } from '@/helpers/settings/settings'
import { forThisUser } from '@/helpers/tokens/forThisUser'

interface Payment {
  trackingId: string
  /** The page of the app to which the payment page leads back. It adds a part that says how it went. */
  returnPath: string
}

const show = async (address: string, returnUrl: string) => {
  if (!device.isNative) {
    await device.openInAppBrowser(address)
    return
  }
  let stopLinks: (() => void) | undefined
  const visit = new Promise<string | undefined>((resolve, reject) => {
    const loadstart = (url: string) => {
      if (!url.startsWith(returnUrl)) return
      resolve(url.slice(getPublicUrl('').length))
      // The phone may have ended it by itself.
      device.closeInAppBrowser().catch(() => {})
    }
    // Whoever has paid in the app of a bank may come back by a link. On Android, any link ends the page,
    // maybe without a word; an iPhone leaves it in front, where it may have to take in what was confirmed.
    stopLinks = device.onUrlOpen(url => {
      loadstart(url)
      if (device.platform === 'android') resolve(undefined)
    })
    device.openInAppBrowser(address, { loadstart, exit: () => resolve(undefined) }).catch(reject)
  })
  return visit.finally(stopLinks)
}

/**
 * Lets the user pay for an order on the page of the payment service. A browser leaves the app for it,
 * and starts it afresh on the way back: keep before what the next visit has to know.
 *
 * Gives the path on which the page has led back to a phone, and nothing when it was only left. Either
 * way, only the back end knows whether somebody has paid.
 */
export const openPaymentPage = ({ trackingId, returnPath }: Payment) => {
  const returnUrl = getPublicUrl(returnPath)
  const query = new URLSearchParams({ trackingId, locale: getLanguageCode(), returnUrl })
  return forThisUser(show(`${settings.PAYMENT_HOST}/?${query}`, `${returnUrl}/`))
}

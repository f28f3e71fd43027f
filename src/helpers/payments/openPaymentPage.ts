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
  return new Promise<string | undefined>((resolve, reject) => {
    const loadstart = (url: string) => {
      if (!url.startsWith(returnUrl)) return
      resolve(url.slice(getPublicUrl('').length))
      device.closeInAppBrowser()
    }
    device.openInAppBrowser(address, { loadstart, exit: () => resolve(undefined) }).catch(reject)
  })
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

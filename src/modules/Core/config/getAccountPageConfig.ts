/*
 * Decides by brand whether the account page links to the terms of sale, in which version, and
 * whether it offers support. The caller's flag counts only in the default; rudozuzer shows the
 * link regardless, and support only where an address is set.
 */
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { settings } from '@/helpers/settings/settings'

interface Options {
  shouldDisplayTermsOfSalesLink: boolean
}

export const getAccountPageConfig = ({ shouldDisplayTermsOfSalesLink }: Options) =>
  getBrandConfig({
    default: {
      termsOfSale: { display: shouldDisplayTermsOfSalesLink, version: 'acknowledged' },
      supportCTA: { display: false, contact: '' },
    },
    rudozuzer: {
      termsOfSale: { display: true, version: 'current' },
      supportCTA: { display: settings.SUPPORT_EMAIL !== '', contact: settings.SUPPORT_EMAIL },
    },
  })

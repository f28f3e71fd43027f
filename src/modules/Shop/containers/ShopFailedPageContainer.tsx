/*
 * Shows the failure page, marking a payment in vain only if the history state says so.
 */
import { useHistoryState } from 'wouter/use-browser-location'
import { ShopFailedPage } from '../components/ResultPages/ShopFailedPage'
import { ShopNotice } from '../types/ShopNotice'

export const ShopFailedPageContainer = () => {
  const state = useHistoryState<{ news?: ShopNotice } | null>()
  return <ShopFailedPage isPaidInVain={state?.news === ShopNotice.PAID_IN_VAIN} />
}

import { Redirect } from 'wouter'
import { useHistoryState } from 'wouter/use-browser-location'
import { ShopSuccessPage } from '../components/ResultPages/ShopSuccessPage'
import { pagePaths } from '../config'
import { ShopNotice } from '../types/ShopNotice'

/** The address alone confirms nothing: whoever comes by it sees what was ordered. */
export const ShopSuccessPageContainer = () => {
  const state = useHistoryState<{ news?: ShopNotice } | null>()
  return state?.news === ShopNotice.PLACED ? (
    <ShopSuccessPage />
  ) : (
    <Redirect to={pagePaths.OrdersList} replace />
  )
}

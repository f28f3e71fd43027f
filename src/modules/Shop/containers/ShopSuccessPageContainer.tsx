import { Redirect } from 'wouter'
import { useHistoryState } from 'wouter/use-browser-location'
import { ShopSuccessPage } from '../components/ResultPages/ShopSuccessPage'
import { pagePaths } from '../config'

/** The address alone confirms nothing: whoever comes by it sees what was ordered. */
export const ShopSuccessPageContainer = () => {
  const state = useHistoryState<{ isConfirmed?: boolean } | null>()
  return state?.isConfirmed ? <ShopSuccessPage /> : <Redirect to={pagePaths.OrdersList} replace />
}

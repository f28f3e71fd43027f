import { Redirect } from 'wouter'
import { useHistoryState } from 'wouter/use-browser-location'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { ShopSuccessPage } from '../components/ResultPages/ShopSuccessPage'
import { pagePaths } from '../config'

/** The address alone confirms nothing: whoever comes by it sees what was ordered. */
export const ShopSuccessPageContainer = () => {
  const state = useHistoryState<{ outcome?: OrderOutcome } | null>()
  return state?.outcome === OrderOutcome.PLACED ? (
    <ShopSuccessPage />
  ) : (
    <Redirect to={pagePaths.OrdersList} replace />
  )
}

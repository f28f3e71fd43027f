/*
 * Decides by the state of the history entry, not by the address, what a result page may say.
 * Whoever navigates to the success page has to put the outcome into that state, or the user is
 * redirected to the list of orders.
 */
import { Redirect } from 'wouter'
import { useHistoryState } from 'wouter/use-browser-location'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { ShopFailedPage } from '../components/ResultPages/ShopFailedPage'
import { ShopSuccessPage } from '../components/ResultPages/ShopSuccessPage'
import { pagePaths } from '../config'

/**
 * Null if the entry has no state, as when the address was typed in.
 */
const useOutcome = () => useHistoryState<{ outcome?: OrderOutcome } | null>()

/** The address alone confirms nothing: whoever comes by it sees what was ordered. */
export const ShopSuccessPageContainer = () =>
  useOutcome()?.outcome === OrderOutcome.PLACED ? (
    <ShopSuccessPage />
  ) : (
    <Redirect to={pagePaths.OrdersList} replace />
  )

export const ShopFailedPageContainer = () => {
  const state = useOutcome()
  return <ShopFailedPage isUnknown={state !== null && !state.outcome} />
}

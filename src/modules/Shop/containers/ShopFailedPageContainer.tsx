import { useHistoryState } from 'wouter/use-browser-location'
import type { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { ShopFailedPage } from '../components/ResultPages/ShopFailedPage'

export const ShopFailedPageContainer = () => {
  const state = useHistoryState<{ outcome?: OrderOutcome } | null>() ?? {}
  return <ShopFailedPage isUnknown={'outcome' in state && !state.outcome} />
}

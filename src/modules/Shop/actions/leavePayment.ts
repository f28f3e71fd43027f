import { appHistory } from '@/helpers/navigation/appHistory'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { store } from '@/helpers/store/store'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { pagePaths, turn } from '../config'
import type { ShopDraftOrder } from '../types/ShopDraftOrder'
import { payOnline } from './payOnline'
import { settleOrder } from './settleOrder'

/** Somebody may have paid since the page was drawn: that comes first. */
const ifUnpaid = (draft: ShopDraftOrder, act: () => unknown) =>
  takeTurn(turn, async () => {
    if ((await settleOrder(draft)) === OrderOutcome.DRAFT) await act()
  })

export const continuePayment = (draft: ShopDraftOrder) => ifUnpaid(draft, () => payOnline(draft))

/** Gives the cart back. Another try goes on with the same order, so that nobody pays twice. */
export const leavePayment = (draft: ShopDraftOrder) =>
  ifUnpaid(draft, () => {
    const { menuId, strDate } = draft
    store.dispatch({ type: 'ORDER_NOT_PLACED', menuId, strDate, isRefused: false })
    appHistory.replace(pagePaths.Cart)
  })

/*
 * Handles the return from a payment page by asking the back end about the draft of that menu and
 * day. What the page says merely sets how patiently to ask and whether an unpaid order is given
 * back to the cart. The work waits for its turn, so it can't overlap with other work on the same
 * turn.
 */
import type { ApiResult } from '@/helpers/fetch/types'
import { findOutcome } from '@/helpers/orders/findOutcome'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { turn } from '../config'
import { findDraft } from '../helpers/findDraft'
import { tellOutcome } from '../helpers/tellOutcome'
import type { SubCartAddress } from '../types/ShopCart'
import { settleOrder } from './settleOrder'

interface PaymentReturn extends SubCartAddress {
  /** What the payment page says. It proves nothing: only the back end knows what is paid. */
  callbackType: string
}

/** Finds out what a payment has come to. */
export const settlePayment =
  ({ menuId, strDate, callbackType }: PaymentReturn): AsyncAction<ApiResult<OrderOutcome>> =>
  () =>
    takeTurn(turn, async () => {
      const draft = findDraft({ menuId, strDate })
      // A return that comes twice, or after the order was settled, is a success without an
      // outcome.
      if (!draft?.isPaying) return { ok: true }
      // After 'Complete' the usual number of attempts applies, as the back end may lag behind the
      // page; otherwise one question is enough.
      const outcome = await findOutcome({
        ask: () => settleOrder(draft),
        attempts: callbackType === 'Complete' ? undefined : 1,
      })
      if (!outcome) return { ok: false }
      // Both must agree: an order that is still a draft without an 'Error' keeps its state, and
      // can be paid yet.
      if (outcome === OrderOutcome.DRAFT && callbackType === 'Error') {
        tellOutcome(OrderOutcome.REFUSED)
        store.dispatch({ type: 'ORDER_NOT_PLACED', menuId, strDate, isRefused: false })
      }
      return { ok: true, responseData: outcome }
    })

/*
 * Hands an order that has left to the notice page, with two labels and the callbacks the page may
 * run: to settle orders, to pay, and to give up.
 */
import { OrderInProgress } from '@/components/templates/NoticePage/OrderInProgress'
import type { LangProps } from '@/helpers/languages/types'
import { checkout } from '../../actions/checkout/checkout'
import { orderCart } from '../../actions/checkout/orderCart'
import { settleOrders } from '../../actions/checkout/settleOrders'
import { withLang } from '../../context/withLang'
import { PaymentModality } from '../../types/PaymentModality'
import type { SentOrder } from '../../types/SentOrder'

/**
 * Giving up names the order from the props, so it is that order which hears `given_up`, whatever
 * is in the cart by then.
 */
const View = ({ order, label }: { order: SentOrder } & LangProps<'Order', 'Cart'>) => (
  <OrderInProgress
    order={order}
    pageTitle={label('Ref: Page title')}
    title={label('Ref: notice')}
    settle={settleOrders}
    pay={() => orderCart(PaymentModality.PayNow, order.summary?.total ?? 0)}
    giveUp={() => checkout.hear(order, 'given_up')}
  />
)

/** Stands in the place of the cart until it is known what has become of that. */
export const SentOrderContainer = withLang(['Cart'])(View)

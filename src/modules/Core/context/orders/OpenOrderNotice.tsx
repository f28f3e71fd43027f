import { Notification } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { type OpenOrder, OrderStatus } from '@/helpers/orders/OpenOrder'

interface OpenOrderNoticeProps extends LangProps {
  openOrders?: OpenOrder[]
  /** The order that the cart is so far. */
  trackingId?: string
}

const texts = {
  [OrderStatus.PAID]: 'Ref: Payment is checked',
  [OrderStatus.SENT]: 'Ref: Outcome is unknown',
  [OrderStatus.UNPAID]: 'Ref: Payment is open',
} as const

const View = ({ openOrders = [], trackingId, label }: OpenOrderNoticeProps) =>
  ([OrderStatus.PAID, OrderStatus.SENT, OrderStatus.UNPAID] as const)
    .filter(status =>
      openOrders.some(
        order =>
          order.status === status &&
          // What was left for another cart is of no interest here.
          (status !== OrderStatus.UNPAID || order.trackingId === trackingId),
      ),
    )
    .map(status => <Notification key={status} title={label(texts[status])} />)

/** Says above a cart what nobody knows yet of earlier orders. */
export const OpenOrderNotice = withModuleLang()(View)

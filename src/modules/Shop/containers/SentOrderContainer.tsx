import { OrderInProgress } from '@/components/templates/NoticePage/OrderInProgress'
import type { LangProps } from '@/helpers/languages/types'
import { checkout, settleOrders } from '../actions/checkout'
import { orderSubCart } from '../actions/orderSubCart'
import { withLang } from '../context/withLang'
import type { SubCart } from '../types/ShopCart'
import type { SentShopOrder } from '../types/ShopDraftOrder'

interface SentOrderProps extends LangProps<'Shop', 'CartPage'> {
  order: SentShopOrder
  subCart: SubCart
  hasWaited: boolean
  /** Whoever is still here may have to choose another time. */
  onTried: () => void
}

const View = ({ order, subCart, hasWaited, onTried, label }: SentOrderProps) => (
  <OrderInProgress
    order={order}
    hasWaited={hasWaited}
    pageTitle={label('Ref: Page title')}
    title={label('Notice')}
    settle={settleOrders}
    pay={async () => {
      await orderSubCart({ subCart, total: order.answer?.total ?? 0, paymentOnPickup: false })
      onTried()
    }}
    giveUp={() => checkout.hear(order, 'given_up')}
  />
)

/** Stands in the place of the cart until it is known what has become of that. */
export const SentOrderContainer = withLang(['CartPage'])(View)

import { type CartChanges, followOrder, type OrderEvent } from './followOrder'
import type { OpenOrder } from './OpenOrder'
import { OrderOutcome } from './OrderOutcome'

/** What the slices of both carts have. */
export interface OrdersState<Order = OpenOrder> {
  /** Orders of which nobody knows yet what becomes of them. */
  openOrders?: Order[]
  /** The last one that went through, by which a window knows it that another one has told of it. */
  placed?: Order
}

export type OrdersAction<Order = OpenOrder> = {
  /** The id of the slice. */
  cart: string
} & (
  | { type: 'ORDER_LEFT'; order: Order }
  | { type: 'ORDER_HEARD_OF'; trackingId: string; event: OrderEvent }
  /** The next draft begins another order. */
  | { type: 'CART_RENEWED'; trackingId: string }
)

declare module '@/helpers/store/types' {
  interface Actions {
    Orders: OrdersAction
  }
}

/** Notes what becomes of the orders of a cart, and has the cart follow. */
export const createOrdersReducer =
  <Order extends OpenOrder, State extends OrdersState<Order>>(
    cart: string,
    changes: CartChanges<State, Order>,
  ) =>
  (state: State, action: OrdersAction<Order>): State => {
    if (action.cart !== cart) return state
    const { openOrders = [], placed } = state
    const { trackingId } = action.type === 'ORDER_LEFT' ? action.order : action
    const known = openOrders.find(order => order.trackingId === trackingId)
    const put = (order?: Order) => [
      ...openOrders.filter(other => other !== known),
      ...(order ? [order] : []),
    ]
    if (action.type === 'ORDER_LEFT') return { ...state, openOrders: put(action.order) }
    if (action.type === 'CART_RENEWED') return changes.renew(state, { trackingId })
    // Another window may have told it first.
    if (!known) return state
    const { status, change } = followOrder(known, action.event)
    if (status === known.status && !change) return state
    const isPlaced = action.event === OrderOutcome.PLACED
    const next = {
      ...state,
      openOrders: put(status && { ...known, status }),
      placed: isPlaced ? known : placed,
    }
    return change ? changes[change](next, known) : next
  }

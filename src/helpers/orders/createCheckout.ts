import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { isRefusal } from '@/helpers/fetch/isRefusal'
import type { ApiResult } from '@/helpers/fetch/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { openPaymentPage } from '@/helpers/payments/openPaymentPage'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { createSaver } from '@/helpers/turns/createSaver'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { CheckoutNotice } from './CheckoutNotice'
import { findOutcome } from './findOutcome'
import { followOrder, OrderNews } from './followOrder'
import { type OpenOrder, OrderStatus, PaymentWay, type PlacedIds } from './OpenOrder'
import { OrderOutcome } from './OrderOutcome'

/** What a cart does in its own words and calls. */
export interface Cart<Order extends OpenOrder, Notice> {
  /** Of the turns: meanwhile nothing else is priced or ordered, in any window. */
  turn: string
  getOrders: () => Order[]
  /** Puts an order in the place of what was known of it. */
  putOrder: (order: Order) => void
  /**
   * Forgets an order. A placed one leaves the cart, as it was sent. A draft can be sent again as the
   * same order; after anything else, the cart goes on as another one.
   */
  endOrder: (order: Order, outcome: OrderOutcome) => void
  /** The last order that was placed. */
  getPlaced: () => PlacedIds | undefined
  /** Asks the back end once what has become of an order; nothing when it doesn't say. */
  ask: (order: Order) => Promise<OrderOutcome | undefined>
  /** Tells it where the user is by then. */
  tell: (news: OrderNews | CheckoutNotice | Notice) => void
  /** Where the payment page leads back to. */
  getReturnPath: (order: Order) => string
}

interface Attempt<Order, Notice> {
  /** The order that the cart is so far. */
  trackingId: string | undefined
  /** What was shown. */
  total: number
  isPaidOnline: boolean
  /** The user knows that an earlier order may have gone through, and wants another one. */
  isSure: boolean
  /** Whether the cart is still as it was shown. */
  isUnchanged: () => boolean
  /** Whether it can still be had; a notice says why not. */
  check: () => Promise<ApiResult<unknown> & { notice?: Notice }>
  /** Has the back end take the cart as it is. */
  draft: () => Promise<ApiResult<{ total: number }>>
  /** The same after it took no draft, although the cart can be had. */
  draftAnew: () => Promise<ApiResult<{ total: number }>>
  /** The order of the draft that was taken. */
  createOrder: () => Omit<Order, 'status' | 'way'>
  /** Sends an order that is paid later. Gives whether it was taken; nothing when nobody knows. */
  submit: (order: Order) => Promise<boolean | undefined>
}

const { SENT, UNPAID, PAID, FAILED } = OrderStatus
const { DRAFT, PLACED } = OrderOutcome

/** These end a cart, or may; whoever orders it anew knows that nothing came of the last try. */
const newsOfCart: (OrderNews | undefined)[] = [
  OrderNews.PLACED,
  OrderNews.REFUSED,
  OrderNews.PAID_IN_VAIN,
]

/** Whoever has no network needs no help. */
const explain = ({ responseStatus }: ApiResult<unknown>) =>
  responseStatus === undefined ? CheckoutNotice.NOT_SENT : CheckoutNotice.FAILED

/**
 * The one way from a cart to an order, and the only place that asks what has become of one. Whatever
 * it does is done in turn, so that no two windows order the same. The cart itself stays free: what
 * has left it is an order of its own.
 */
export const createCheckout = <Order extends OpenOrder, Notice = never>(
  cart: Cart<Order, Notice>,
) => {
  const find = (id: string) => cart.getOrders().find(({ trackingId }) => trackingId === id)

  /** Takes in what is heard of an order, and gives what there is to tell. */
  const take = ({ trackingId }: OpenOrder, outcome: OrderOutcome) => {
    const known = find(trackingId)
    if (!known) return
    const { order, ending, news } = followOrder(known, outcome)
    if (ending) cart.endOrder(known, ending)
    if (order && order !== known) cart.putOrder(order)
    return news
  }
  const hear = (order: OpenOrder, outcome: OrderOutcome) => {
    const news = take(order, outcome)
    if (news) cart.tell(news)
  }

  /** An order that has just been sent may need some seconds to arrive. */
  const search = (order: Order, isPatient = order.status === SENT) =>
    findOutcome({ ask: () => cart.ask(order), attempts: isPatient ? undefined : 1 })

  /** Two days later, nobody asks about an order any more. */
  const getOpen = () => {
    const yesterday = formatDay(getDayAfter(-1))
    for (const order of cart.getOrders()) if (order.date < yesterday) cart.endOrder(order, DRAFT)
    return cart.getOrders()
  }

  /** Nobody pays or orders twice by accident. Gives why the cart isn't ordered now, if it isn't. */
  const findObstacle = async ({ trackingId, isSure }: Attempt<Order, Notice>) => {
    if (trackingId && trackingId === cart.getPlaced()?.trackingId) return OrderNews.PLACED
    for (const order of getOpen()) {
      const outcome = await search(order)
      const news = outcome && take(order, outcome)
      if (newsOfCart.includes(news)) return news
      const status = find(order.trackingId)?.status
      if (isSure || !status || status === FAILED) continue
      if (!outcome) return CheckoutNotice.UNKNOWN
      if (status === PAID) return CheckoutNotice.AWAITED
    }
  }

  /** Has the back end take the cart for what was shown. Gives the total, or why there is none. */
  const prepare = async (attempt: Attempt<Order, Notice>) => {
    if (!attempt.isUnchanged()) return CheckoutNotice.CHANGED
    const checked = await attempt.check()
    if (checked.notice || !checked.ok) return checked.notice ?? explain(checked)
    const drafted = await attempt.draft()
    const result = isRefusal(drafted) ? await attempt.draftAnew() : drafted
    if (!result.ok || !result.responseData) return explain(result)
    const { total } = result.responseData
    if (total > attempt.total) return CheckoutNotice.DEARER
    // Nobody was kept from changing the cart meanwhile.
    return attempt.isUnchanged() ? total : CheckoutNotice.CHANGED
  }

  const pay = async (order: Order) => {
    const { trackingId } = order
    const path = await openPaymentPage({ trackingId, returnPath: cart.getReturnPath(order) })
    if (path) appHistory.replace(path)
  }

  const send = async (order: Order, submit: Attempt<Order, Notice>['submit']) => {
    const isTaken = await submit(order)
    const outcome = isTaken ? PLACED : await search(order, isTaken === undefined)
    const isRefused = isTaken === false && (!outcome || outcome === DRAFT)
    if (outcome && !isRefused) return hear(order, outcome)
    // It may have been refused because an earlier try has arrived late: it is still asked about.
    if (isRefused) cart.putOrder({ ...order, status: FAILED })
    cart.tell(isRefused ? CheckoutNotice.FAILED : CheckoutNotice.UNKNOWN)
  }

  const leave = async (attempt: Attempt<Order, Notice>) => {
    const result = (await findObstacle(attempt)) ?? (await prepare(attempt))
    if (typeof result !== 'number') {
      cart.tell(result)
      return result
    }
    const created = attempt.createOrder()
    const before = find(created.trackingId)
    // What costs nothing is not paid on any page.
    const isPaid = attempt.isPaidOnline && result > 0
    const way = isPaid ? PaymentWay.ONLINE : PaymentWay.LATER
    const order = {
      ...created,
      status: isPaid ? UNPAID : SENT,
      way: before && before.way !== way ? PaymentWay.BOTH : way,
    } as Order
    cart.putOrder(order)
    // From here on it may be an order, even if this page is closed: the next visit has to know.
    const isKept = await untilStateIsKept()
    if (!isPaid) await send(order, attempt.submit)
    else if (isKept) await pay(order)
    else {
      if (before) cart.putOrder(before)
      else cart.endOrder(order, DRAFT)
      cart.tell(CheckoutNotice.NO_ROOM)
    }
  }

  /** Asks what has become of all open orders, whoever has begun them, and in which window. */
  const settle = createSaver(cart.turn, async () => {
    for (const order of getOpen()) {
      const outcome = await search(order)
      if (outcome) hear(order, outcome)
    }
  })

  let lastWatch = 0
  /** The same again and again, ever more rarely: a payment is mostly checked in seconds, but not always. */
  const follow = async () => {
    lastWatch += 1
    const watch = lastWatch
    for (let seconds = 1; watch === lastWatch && getOpen().length > 0; seconds *= 1.5) {
      await settle()
      await forThisUser(waitSeconds(seconds))
    }
  }

  return {
    /** Orders a cart, or pays for it. Gives why it didn't leave. */
    order: async (attempt: Attempt<Order, Notice>) => {
      const reason = await takeTurn(cart.turn, () => leave(attempt))
      follow()
      return reason
    },
    /** To be called when the app starts, and by a page that shows the cart. */
    follow,
    hear,
    getOrders: cart.getOrders,
    getPlaced: cart.getPlaced,
    tell: cart.tell,
  }
}

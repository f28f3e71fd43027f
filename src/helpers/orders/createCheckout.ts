import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { isRefusal } from '@/helpers/fetch/isRefusal'
import type { ApiResult } from '@/helpers/fetch/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { openPaymentPage } from '@/helpers/payments/openPaymentPage'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import { store } from '@/helpers/store/store'
import { askUntil } from '@/helpers/timers/askUntil'
import { createSaver } from '@/helpers/turns/createSaver'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { CheckoutNotice } from './CheckoutNotice'
import type { OrdersState } from './createOrdersReducer'
import { followOrder, type OrderEvent, OrderNews } from './followOrder'
import { type OpenOrder, type OrderIds, OrderStatus, PaymentWay } from './OpenOrder'
import { OrderOutcome } from './OrderOutcome'
import { watchOrders } from './watchOrders'

/** What a cart does in its own words and calls. */
interface Cart<Order, Notice> {
  /** That of its slice. By it, whatever is done with the cart takes turns: no two windows order the same. */
  id: string
  getState: () => OrdersState<Order>
  /** Asks the back end once what has become of an order; nothing when it doesn't say. */
  ask: (order: Order) => Promise<OrderOutcome | undefined>
  /** Tells it where the user is by then. */
  tell: (news: OrderNews | CheckoutNotice | Notice, order?: Order) => void
  /** Whether its dishes can be had again, and nothing else is in the cart. */
  canRepeat: (order: Order) => boolean
  /** Whether something is in the cart of which this order says nothing. */
  hasOther: (order: Order) => boolean
  /** Where the payment page leads back to. */
  getReturnPath: (order: Order) => string
}

type Checked<Data, Notice> = ApiResult<Data> & {
  /** Why it can't be had as it is. */
  notice?: Notice
}

/** What is priced and ordered at once. */
interface Basket<Order, Draft, Notice> {
  /** Those of the order that it is so far. */
  getIds: () => OrderIds | undefined
  /** What the back end has made of it, as long as nothing has changed since. */
  getDraft: () => Draft | undefined
  /** Has the back end make a draft of it. */
  post: () => Promise<ApiResult<Draft>>
  /** Whether it can still be had. */
  check: () => Promise<Checked<unknown, Notice>>
  /** The order of the last draft. */
  createOrder: () => Omit<Order, 'status' | 'way' | 'leftAt'>
}

interface Attempt<Order, Notice> extends Basket<Order, { total: number }, Notice> {
  /** What was shown. */
  total: number
  isPaidOnline: boolean
  /** The user knows that an earlier order may have gone through, and wants another one. */
  isSure: boolean
  /** Whether the cart is still as it was shown. */
  isUnchanged: () => boolean
  /** Sends an order that is paid later. Gives whether it was taken; nothing when nobody knows. */
  submit: (order: Order) => Promise<boolean | undefined>
}

interface Heard<Order, Notice> {
  news: OrderNews | CheckoutNotice | Notice
  order?: Order
}

const { UNKNOWN, UNPAID, PAID, FAILED, REPLACED } = OrderStatus
const { DRAFT, PLACED, PAYMENT_AWAITED, PAID_IN_VAIN } = OrderOutcome

/**
 * So long, an order that was sent may be on its way, also when its call was given up, and some
 * kitchens call it a draft until they have taken it in.
 */
const secondsToArrive = 60

const isFinal = (outcome: OrderOutcome) => outcome !== DRAFT && outcome !== PAYMENT_AWAITED

/** These end a cart; of any other, whoever orders it again knows already. */
const newsOfCart: OrderNews[] = [OrderNews.PLACED, OrderNews.REFUSED, OrderNews.PAID_IN_VAIN]

/** Where nobody has answered, nothing is wrong with the order: it has only not been sent. */
const explain = ({ responseStatus }: ApiResult<unknown>) =>
  responseStatus === undefined ? CheckoutNotice.NOT_SENT : CheckoutNotice.FAILED

/**
 * The one way from a cart to an order, and the only place that asks what has become of one. The cart
 * itself stays free: what has left it is an order of its own.
 */
export const createCheckout = <Order extends OpenOrder, Notice = never>(
  cart: Cart<Order, Notice>,
) => {
  const getOrders = () => cart.getState().openOrders ?? []
  const find = (id?: string) => getOrders().find(({ trackingId }) => trackingId === id)
  const put = (order: Order) => store.dispatch({ type: 'ORDER_LEFT', cart: cart.id, order })

  /** Takes in what is heard of an order, and gives what there is to tell. */
  const hear = ({ trackingId }: OrderIds, event?: OrderEvent) => {
    const order = find(trackingId)
    if (!order || !event) return
    const { news } = followOrder(order, event)
    store.dispatch({ type: 'ORDER_HEARD_OF', cart: cart.id, trackingId, event })
    return news
  }

  /** Ends after ten seconds also on a line that hangs. */
  const search = async (order: Order, attempts?: number) => {
    const outcome = await askUntil({ ask: () => cart.ask(order), isFinal, attempts })
    const isOnItsWay =
      order.way !== PaymentWay.ONLINE && Date.now() - (order.leftAt ?? 0) < secondsToArrive * 1000
    return outcome === DRAFT && isOnItsWay ? undefined : outcome
  }

  /** Asks once about each open order. Two days later, nobody asks any more. */
  const askAll = async () => {
    const yesterday = formatDay(getDayAfter(-1))
    for (const order of getOrders()) if (order.date < yesterday) hear(order, 'forgotten')
    const orders = getOrders()
    const outcomes = await Promise.all(orders.map(order => search(order, 1)))
    return orders.flatMap(({ trackingId }, index) => {
      // The answer may also have said where it is fetched.
      const order = find(trackingId)
      const news = order && hear(order, outcomes[index])
      return news ? { order, news } : []
    })
  }
  /** The last one first: that is the one which the page that confirms can show. */
  const tellAll = (heard: Heard<Order, Notice>[]) => {
    for (const { news, order } of heard.toReversed()) cart.tell(news, order)
  }
  const settle = createSaver(cart.id, async () => tellAll(await askAll()))
  const follow = watchOrders(cart.id, settle, () => getOrders().length > 0)

  /** Also an order of which the device has kept nothing may have gone through. */
  const askAnyway = async (order: Order) => {
    const outcome = await search(order, 1)
    const hasArrived = outcome === PLACED || outcome === PAYMENT_AWAITED || outcome === PAID_IN_VAIN
    if (hasArrived && !find(order.trackingId)) put(order)
    return hear(order, outcome)
  }

  /**
   * Has the back end price a basket, as the order that it is so far. Nothing changes any more of one
   * that may have gone through: what is different from it is another order.
   */
  const draft = async <Draft>(
    { getIds, getDraft, post, check, createOrder }: Basket<Order, Draft, Notice>,
    isPaidOnline = true,
  ): Promise<Checked<Draft, Notice | OrderNews>> => {
    const { trackingId = '', orderId } = getIds() ?? {}
    const order = find(trackingId)
    const responseData = order && getDraft()
    const postAnew = () => {
      store.dispatch({ type: 'CART_RENEWED', cart: cart.id, trackingId })
      return post()
    }
    if (order?.status === UNKNOWN) return responseData ? { ok: true, responseData } : postAnew()
    // What somebody changes from here on is no part of the order that may be in the way.
    const left =
      order ?? (orderId && ({ ...createOrder(), status: FAILED, way: PaymentWay.BOTH } as Order))
    const result = await post()
    if (!isRefusal(result)) return result
    const { notice } = await check()
    if (notice) return { ok: true, notice }
    // Where nothing can be in the way, another order would be refused as well.
    if (!left) return result
    const news = await askAnyway(left)
    if (news) return { ok: true, notice: news }
    // Its payment may have begun: one goes on with that.
    if (responseData && isPaidOnline) return { ok: true, responseData }
    const now = find(trackingId)
    if (now && now.status !== PAID) put({ ...now, status: UNKNOWN, isLocked: true })
    return postAnew()
  }

  /** Has the back end take the cart for what was shown. Gives the total, or why there is none. */
  const prepare = async (attempt: Attempt<Order, Notice>) => {
    if (!attempt.isUnchanged()) return CheckoutNotice.CHANGED
    const checked = await attempt.check()
    if (checked.notice || !checked.ok) return checked.notice ?? explain(checked)
    const { notice, ...drafted } = await draft(attempt, attempt.isPaidOnline)
    if (notice || !drafted.ok || !drafted.responseData) return notice ?? explain(drafted)
    const { total } = drafted.responseData
    if (total > attempt.total) return CheckoutNotice.DEARER
    // Nobody was kept from changing the cart meanwhile.
    return attempt.isUnchanged() ? total : CheckoutNotice.CHANGED
  }

  /** Those beside which the user has ordered another one, though they may go through. */
  const accepted = new Set<string>()
  /** Nobody orders twice by accident: whoever has an earlier order that may go through is asked first. */
  const isDoubtful = ({ getIds, isSure }: Attempt<Order, Notice>) => {
    const current = getIds()?.trackingId
    const doubtful = getOrders().filter(
      ({ trackingId, status }) =>
        trackingId !== current &&
        status !== FAILED &&
        status !== UNPAID &&
        status !== REPLACED &&
        !accepted.has(trackingId),
    )
    if (!isSure) return doubtful.length > 0
    for (const order of doubtful) {
      accepted.add(order.trackingId)
      if (order.status !== PAID) hear(order, 'repeated')
    }
    return false
  }

  const pay = async (order: Order): Promise<undefined> => {
    const { trackingId } = order
    const path = await openPaymentPage({ trackingId, returnPath: cart.getReturnPath(order) })
    if (path) appHistory.replace(path)
  }

  const send = async (
    order: Order,
    submit: Attempt<Order, Notice>['submit'],
    before: OrderStatus = FAILED,
  ) => {
    const isTaken = await submit(order)
    const outcome = isTaken ? PLACED : await search(order, isTaken === false ? 1 : undefined)
    const news = hear(order, outcome)
    if (news || isTaken === undefined) return news ?? CheckoutNotice.UNKNOWN
    // It is refused because somebody pays for it: the cart says so by itself.
    if (find(order.trackingId)?.status === PAID) return
    // That it is refused now says nothing of an earlier try.
    put({ ...order, status: before })
    return before === UNKNOWN ? CheckoutNotice.UNKNOWN : CheckoutNotice.FAILED
  }

  /** Gives what there is to tell: why nothing has left, or what has become of it. */
  const leave = async (attempt: Attempt<Order, Notice>) => {
    const total = await prepare(attempt)
    if (typeof total !== 'number') return total
    if (isDoubtful(attempt)) return CheckoutNotice.UNCONFIRMED

    const created = attempt.createOrder()
    const before = find(created.trackingId)
    // What costs nothing is not paid on any page.
    const isPaid = attempt.isPaidOnline && total > 0
    const way = isPaid ? PaymentWay.ONLINE : PaymentWay.LATER
    const order = {
      ...created,
      status: UNKNOWN,
      way: before && before.way !== way ? PaymentWay.BOTH : way,
      leftAt: Date.now(),
    } as Order
    put(order)
    // From here on it may be an order, even if this page is closed: the next visit has to know.
    if (await untilStateIsKept())
      return isPaid ? pay(order) : send(order, attempt.submit, before?.status)
    if (before) put(before)
    else hear(order, 'forgotten')
    return CheckoutNotice.NO_ROOM
  }

  /** Whoever orders hears first what has become of earlier orders, and what another window has done. */
  const goOn = async (
    attempt: Attempt<Order, Notice>,
    shownId?: string,
  ): Promise<Heard<Order, Notice>[]> => {
    if (shownId && shownId === cart.getState().placed?.trackingId)
      return [{ news: OrderNews.PLACED }]
    const heard = (await askAll()).filter(
      ({ order, news }) => order.trackingId !== shownId || newsOfCart.includes(news),
    )
    if (heard.length > 0) {
      // Whoever orders something else would take "confirmed" for the answer to that.
      const isOther = heard.some(
        ({ news, order }) =>
          news === PLACED && order.trackingId !== shownId && cart.hasOther(order),
      )
      // An earlier try of the cart itself may have gone through.
      const isUnsent = find(shownId)?.status !== UNKNOWN
      return isOther && isUnsent ? [...heard, { news: CheckoutNotice.NOT_SENT }] : heard
    }
    // The cart says by itself that it is paid, also where that has begun just now.
    const isPaid = () => find(shownId)?.status === PAID
    const news = isPaid() ? undefined : await leave(attempt)
    return news && !isPaid() ? [{ news }] : []
  }

  return {
    id: cart.id,
    getState: cart.getState,
    tell: cart.tell,
    /** Asks until all is known what has become of the open orders. Each call asks at once. */
    follow,
    draft,
    /** Orders a cart, or pays for it. Gives what there was to tell. */
    order: async (attempt: Attempt<Order, Notice>) => {
      const shownId = attempt.getIds()?.trackingId
      const heard = await takeTurn(cart.id, () => goOn(attempt, shownId))
      tellAll(heard)
      follow()
      return heard.at(-1)?.news
    },
    /**
     * The payment page has led back, and may have said how it went. That proves nothing, but counts as
     * long as the back end says nothing else.
     */
    comeBack: ({ trackingId }: OrderIds, word?: OrderOutcome) =>
      takeTurn(cart.id, async () => {
        const order = find(trackingId)
        const outcome = order && (await search(order, 1))
        const news = order && hear(order, outcome && outcome !== DRAFT ? outcome : word)
        if (news) cart.tell(news)
      }),
    /** The last one that is paid as far as anybody knows, if one can order it once more. */
    findRepeatable: () =>
      getOrders().findLast(order => order.status === PAID && cart.canRepeat(order)),
    /** Brings the dishes of an order back into the cart, though it may still go through. */
    repeat: (order: OrderIds) => hear(order, 'repeated'),
  }
}

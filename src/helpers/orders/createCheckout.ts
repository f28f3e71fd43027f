import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import type { ApiResult } from '@/helpers/fetch/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { openPaymentPage } from '@/helpers/payments/openPaymentPage'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { session } from '@/helpers/tokens/session'
import { createSaver } from '@/helpers/turns/createSaver'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { CheckoutNotice } from './CheckoutNotice'
import { findOutcome } from './findOutcome'
import { followOrder, type OrderEvent, OrderNews } from './followOrder'
import { type OpenOrder, OrderStage } from './OpenOrder'
import { OrderOutcome } from './OrderOutcome'

/** What a cart does in its own words and calls. */
interface Cart<Order extends OpenOrder> {
  /** Of the turns: meanwhile nothing else happens to the cart, in any window. */
  turn: string
  getOrders: () => Order[]
  /** Puts an order in the place of what was known of it. */
  putOrder: (order: Order) => void
  /**
   * Forgets an order. A placed one leaves the cart, as it was sent. A draft can be sent again as the
   * same order; after anything else, the next try needs new ids.
   */
  endOrder: (order: Order, outcome: OrderOutcome) => void
  /** Asks the back end once what has become of an order; nothing when it doesn't say. */
  ask: (order: Order) => Promise<OrderOutcome | undefined>
  /** Tells it where the user is by then. */
  tell: (news: OrderNews | CheckoutNotice, order: Order) => void
  /** Where the payment page leads back to. */
  getReturnPath: (order: Order) => string
}

interface Attempt<Order> {
  isPaidOnline: boolean
  /** The order of the cart as it is now; nothing where there is none any more. */
  begin: () => Order | undefined
  /**
   * Checks that the order can be had for what was shown, and has the back end take it. Where it
   * can't, the user is told why, and there is nothing to go on with.
   */
  prepare: () => Promise<{ order: Order; isFree: boolean } | undefined>
  /** Sends an order that is paid later. Gives whether it was taken; nothing when nobody knows. */
  submit: (order: Order) => Promise<boolean | undefined>
}

const { SENT, PAYING, PAID, PROCESSING, CANCELLED } = OrderStage
const { DRAFT, PLACED } = OrderOutcome

const secondsBetweenQuestions = 30

/** The next moments decide what becomes of it. */
const isAwaited = ({ stage, isGivenUp }: OpenOrder) =>
  !isGivenUp && (stage === SENT || stage === PAID || stage === PROCESSING)

/** Somebody says that it is paid. */
const isSaidToBePaid = ({ stage, isGivenUp }: OpenOrder) =>
  stage === PROCESSING || (stage === PAID && !isGivenUp)

/**
 * The one way from a cart to an order, and the only place that asks what has become of one. Whatever
 * it does is done in turn, so that no two windows order the same.
 */
export const createCheckout = <Order extends OpenOrder>(cart: Cart<Order>) => {
  const find = (trackingId: string) =>
    cart.getOrders().find(order => order.trackingId === trackingId)

  /** Takes in what is heard of an order, and gives what there was to tell. */
  const hear = ({ trackingId }: Order, event: OrderEvent) => {
    const order = find(trackingId)
    if (!order) return
    const { order: next, ending = DRAFT, news } = followOrder(order, event)
    if (!next) cart.endOrder(order, ending)
    else if (next !== order) cart.putOrder(next)
    if (news) cart.tell(news, order)
    return news
  }

  const findOutcomeOf = (order: Order, isPatient: boolean) =>
    findOutcome({ ask: () => cart.ask(order), attempts: isPatient ? undefined : 1 })

  /** After its day, an order keeps no cart any more; after the next one, nobody asks about it. */
  const letAge = (order: Order) => {
    if (order.date < formatDay(getDayAfter(-1))) cart.endOrder(order, DRAFT)
    else if (order.date < formatDay(new Date()) && !order.isGivenUp) {
      cart.putOrder({ ...order, isGivenUp: true })
    }
  }

  /** Those that have left: they may have been paid since, also what was given up. */
  const getSent = () => {
    cart.getOrders().forEach(letAge)
    return cart.getOrders().filter(({ stage }) => stage)
  }

  /** Nobody pays twice. Gives whether another order may leave now; otherwise the user has heard why not. */
  const isClear = async () => {
    for (const order of getSent()) {
      const isOver = order.stage === CANCELLED
      const isPatient = order.stage === SENT && !order.isGivenUp
      const outcome = isOver ? OrderOutcome.CANCELLED : await findOutcomeOf(order, isPatient)
      if (outcome && hear(order, outcome)) return false
      const now = find(order.trackingId)
      if (!outcome || (now && isSaidToBePaid(now))) {
        cart.tell(outcome ? CheckoutNotice.AWAITED : CheckoutNotice.UNKNOWN, order)
        return false
      }
      if (now?.stage === CANCELLED) cart.endOrder(now, OrderOutcome.CANCELLED)
    }
    return true
  }

  /** Nobody waits any more for what didn't leave. */
  const release = (isGivenUp?: true) => {
    for (const order of cart.getOrders().filter(({ isChecked }) => isChecked)) {
      if (!order.stage) cart.endOrder(order, DRAFT)
      else
        cart.putOrder({ ...order, isChecked: undefined, isGivenUp: isGivenUp ?? order.isGivenUp })
    }
  }

  const pay = async (order: Order) => {
    const { trackingId } = order
    const path = await openPaymentPage({ trackingId, returnPath: cart.getReturnPath(order) })
    if (path) appHistory.replace(path)
  }

  const send = async (order: Order, submit: Attempt<Order>['submit']) => {
    const isTaken = await submit(order)
    const outcome = isTaken ? PLACED : await findOutcomeOf(order, isTaken === undefined)
    const hasFailed = isTaken === false && (!outcome || outcome === DRAFT)
    // It may have been refused because an earlier try has arrived late: it is still asked about.
    if (hasFailed) cart.putOrder({ ...order, isGivenUp: true })
    else if (outcome) return hear(order, outcome)
    cart.tell(hasFailed ? CheckoutNotice.FAILED : CheckoutNotice.UNKNOWN, order)
  }

  /** Gives whether the back end has said what became of an order. */
  const settleOne = async (order: Order): Promise<boolean> => {
    const outcome = await findOutcomeOf(order, isAwaited(order))
    if (!outcome) return false
    hear(order, outcome)
    const now = find(order.trackingId)
    // It was paid, and nobody knew: the check of a payment mostly takes seconds.
    return now && isAwaited(now) && !isAwaited(order) ? settleOne(now) : true
  }

  const settle = createSaver(cart.turn, async (): Promise<ApiResult<undefined>> => {
    const interrupted = cart.getOrders().find(({ isChecked, stage }) => isChecked && !stage)
    release()
    if (interrupted) cart.tell(OrderNews.NOT_SENT, interrupted)
    let ok = true
    // Also what is given up in the end is asked about once more: it may only be late.
    const wasAwaited = cart.getOrders().some(isAwaited)
    for (const order of getSent()) ok = (await settleOne(order)) && ok
    if (wasAwaited || cart.getOrders().some(isAwaited)) askAgain()
    return { ok }
  })

  let waitingUser: number | undefined
  /** Whoever waits for a confirmation gets it on any page. */
  const askAgain = async () => {
    if (waitingUser === session.id) return
    waitingUser = session.id
    await forThisUser(waitSeconds(secondsBetweenQuestions))
    waitingUser = undefined
    if (cart.getOrders().some(({ stage }) => stage)) settle()
  }

  return {
    /** Orders a cart, or pays for it; also once more, after a payment that was left. */
    order: ({ isPaidOnline, begin, prepare, submit }: Attempt<Order>) =>
      takeTurn(cart.turn, async () => {
        const check = () => {
          const order = begin()
          if (order) cart.putOrder({ ...order, ...find(order.trackingId), isChecked: true })
          return order !== undefined
        }
        // What can't become an order any more gives the cart new ids.
        if (!(check() && (await isClear()) && check())) return release()
        const prepared = await prepare()
        release(true)
        if (!prepared) return

        const isPaid = isPaidOnline && !prepared.isFree
        const order = {
          ...prepared.order,
          stage: isPaid ? PAYING : SENT,
          isChecked: undefined,
          isGivenUp: undefined,
        }
        const before = find(order.trackingId)
        cart.putOrder(order)
        // From here on it may be an order, even if this page is closed: the next visit has to know.
        if ((await untilStateIsKept()) || !isPaid) {
          if (isPaid) return pay(order)
          await send(order, submit)
          return void askAgain()
        }
        if (before) cart.putOrder(before)
        else cart.endOrder(order, DRAFT)
        cart.tell(CheckoutNotice.NO_ROOM, order)
      }),

    /**
     * Finds out what has become of all open orders, whoever has begun them, and in which window. To be
     * called when the app starts, and by a page that waits.
     */
    settle,
    hear,
  }
}

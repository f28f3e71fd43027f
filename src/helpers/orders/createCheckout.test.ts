/*
 * Runs the checkout on a real store against a back end that each test scripts, while the clock
 * moves only when told to. `openKitchen` ties the two together: `order` starts an attempt, and
 * `see` lets time pass until it ends and returns what was sent and told. Both lists are emptied by
 * that, so each expectation covers what has come since the last look. The ids in the texts show
 * whether dishes went out as the same order or as another one.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { formatDay } from '@/helpers/dates/formatDay'
import { browserDevice } from '@/helpers/device/browserDevice'
import { provideDevice } from '@/helpers/device/device'
import { configureStore, store } from '@/helpers/store/store'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { session } from '@/helpers/tokens/session'
import { createCheckout } from './createCheckout'
import { createOrdersReducer, type OrdersState } from './createOrdersReducer'
import type { OpenOrder, PaymentWay } from './OpenOrder'
import type { OrderOutcome } from './OrderOutcome'

/** The smallest cart there is: some dish, and the order that it is so far. */
interface Basket extends OrdersState {
  /**
   * The tracking id under which the basket is priced and sent. A new id makes the same dish
   * another order.
   */
  id: string
  dish: string
}

declare module '@/helpers/store/types' {
  interface RootState {
    Basket?: Basket
  }
  interface Actions {
    Basket: { type: 'DISH_CHOSEN'; dish: string }
  }
}

let lastId = 0
const renew = (state: Basket) => {
  lastId += 1
  return { ...state, id: `order ${lastId}` }
}
/**
 * Only `takeOut` changes the dish. `putBack` gives the basket a new id and nothing more, so no
 * test here sees dishes return.
 */
const followOrders = createOrdersReducer<OpenOrder, Basket>('Basket', {
  takeOut: state => renew({ ...state, dish: '' }),
  putBack: renew,
  renew,
})

/** A back end that says what the test has it say, and notes what it gets. */
const openKitchen = () => {
  const kitchen = {
    /** By order; nothing while it is silent. */
    outcomes: {} as Record<string, OrderOutcome | undefined>,
    // Asked with the id under which a basket is priced; true makes `post` answer with status 409.
    refuses: (_id: string): boolean => false,
    /** What else goes on while it prices a basket. */
    whilePricing: () => {},
    /** What it answers to an order. */
    takes: undefined as boolean | undefined,
    got: [] as string[],
    told: [] as string[],
    toldOf: undefined as OpenOrder | undefined,
    ask: vi.fn(async ({ trackingId }: OpenOrder) => kitchen.outcomes[trackingId]),
  }
  const getState = () => store.getState().Basket ?? { id: '', dish: '' }
  const checkout = createCheckout<OpenOrder, 'gone'>({
    id: 'Basket',
    getState,
    ask: kitchen.ask,
    tell: (news, order) => {
      kitchen.told.push(news)
      kitchen.toldOf = order
    },
    canRepeat: () => true,
    // A repeated order has its dishes in the basket again, so what is in there is not something
    // else.
    hasOther: ({ status }) => getState().dish !== '' && status !== 'repeated',
    getReturnPath: () => '/cart',
  })
  let drafted = ''
  const basket = {
    // Read anew at each call, so that a `post` after CART_RENEWED goes out under the new id. The
    // order id is fixed: with it, a refused draft has an order that may be in the way.
    getIds: () => ({ trackingId: getState().id, orderId: 1 }),
    // A draft counts only for the dish that was priced last: once "salad" is chosen after "soup",
    // there is none.
    getDraft: () => (drafted === getState().dish ? { total: 4 } : undefined),
    post: async () => {
      const { id, dish } = getState()
      kitchen.got.push(`draft of ${dish}, ${id}`)
      // Returns before `drafted` is set, so an earlier draft of the same dish outlives a refusal.
      if (kitchen.refuses(id)) return { ok: false, responseStatus: 409 }
      drafted = dish
      kitchen.whilePricing()
      return { ok: true, responseData: { total: 4 } }
    },
    check: async () => ({ ok: true }),
    createOrder: () => ({ ...basket.getIds(), siteId: 'campus', date: formatDay(new Date()) }),
  }
  const order = (way: PaymentWay, isSure = false) => {
    // Kept from the moment of the call: `isUnchanged` compares it with the dish of later on. The
    // total is the 4 that each draft costs, so no attempt here ends as dearer.
    const { dish } = getState()
    return checkout.order({
      ...basket,
      total: 4,
      isPaidOnline: way === 'online',
      isSure,
      isUnchanged: () => getState().dish === dish,
      submit: async ({ trackingId }) => {
        kitchen.got.push(`${dish}, ${trackingId}`)
        return kitchen.takes
      },
    })
  }
  /** Does something that may take its time, and gives what the kitchen gets and the user hears of it. */
  const see = async (work: Promise<unknown>) => {
    let hasEnded = false
    work.then(() => {
      hasEnded = true
    })
    // The work may wait for timers that stand still by themselves, so the clock goes on second by
    // second until it ends.
    while (!hasEnded) await vi.advanceTimersByTimeAsync(1000)
    // What the kitchen got comes before what was told, whichever happened first. Emptying both
    // keeps one step out of the next expectation.
    return [...kitchen.got.splice(0), ...kitchen.told.splice(0)]
  }
  return { kitchen, checkout, basket, see, order }
}

const choose = (dish: string) => store.dispatch({ type: 'DISH_CHOSEN', dish })
const openInAppBrowser = vi.fn(async (_: string) => {})
const getPaymentPages = () =>
  openInAppBrowser.mock.calls.map(([address]) =>
    new URL(address, location.origin).searchParams.get('trackingId'),
  )

beforeEach(() => {
  // What an earlier test still follows would ask in this one.
  session.end()
  localStorage.clear()
  openInAppBrowser.mockClear()
  provideDevice({ ...browserDevice, openInAppBrowser })
  provideFakeCore()
  configureStore()
  // Turns of this window alone need no time.
  vi.spyOn(navigator, 'locks', 'get').mockReturnValue(undefined as unknown as LockManager)
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] })
  // The expected texts name the ids: the first basket of each test has to be "order 1".
  lastId = 0
  const first = renew({ id: '', dish: 'soup' })
  store.injectReducer('Basket', (state = first, action) =>
    action.type === 'DISH_CHOSEN'
      ? { ...state, dish: action.dish }
      : 'cart' in action && typeof action.cart === 'string'
        ? followOrders(state, action as never)
        : state,
  )
})

test('while the back end is silent, the same dishes are the same order, and others are another one', async () => {
  const { checkout, basket, see, order } = openKitchen()
  expect(await see(order('later'))).toEqual(['draft of soup, order 1', 'soup, order 1', 'unknown'])
  // No second draft: the order is unknown and its dish unchanged, so the draft at hand is used and
  // only the order goes out again.
  expect(await see(order('later'))).toEqual(['soup, order 1', 'unknown'])
  choose('salad')
  // Order 1 may have gone through and must not change, so the draft first renews the cart and then
  // prices the salad as order 2.
  expect(await see(checkout.draft(basket))).toEqual(['draft of salad, order 2'])
  expect(await see(order('later'))).toEqual(['draft of salad, order 2', 'unconfirmed'])
  expect(await see(order('later', true))).toEqual([
    'draft of salad, order 2',
    'salad, order 2',
    'unknown',
  ])
})

test('what has not arrived goes out under the same ids, changed or not', async () => {
  const { kitchen, see, order } = openKitchen()
  kitchen.outcomes['order 1'] = 'draft'
  await see(order('later'))
  // Until then, it may be on its way.
  expect(await see(waitSeconds(50))).toEqual([])
  // By now the order left more than 60 seconds ago. The same "draft" that counted as no answer
  // before is believed.
  expect(await see(waitSeconds(60))).toEqual(['missing'])
  choose('salad')
  expect(await see(order('later'))).toEqual([
    'draft of salad, order 1',
    'salad, order 1',
    'unknown',
  ])
})

test('that the next try is refused says nothing of the one before', async () => {
  const { kitchen, see, order } = openKitchen()
  await see(order('later'))
  kitchen.takes = false
  // The refusal belongs to the second try only. As the first is still unknown, `send` puts that
  // status back instead of "failed".
  expect(await see(order('later'))).toEqual(['soup, order 1', 'unknown'])
  choose('salad')
  expect(await see(order('later'))).toContain('unconfirmed')
  // Order 2 had no earlier try, so its refusal is the whole truth about it.
  expect(await see(order('later', true))).toContain('failed')
})

test('what changes while it is priced is not ordered', async () => {
  const { kitchen, see, order } = openKitchen()
  kitchen.whilePricing = () => choose('salad')
  // The price of the soup arrives, but the dish is compared once more after it, and nothing is
  // submitted.
  expect(await see(order('later'))).toEqual(['draft of soup, order 1', 'changed'])
})

test('that the order which one sends again was missing keeps nobody waiting', async () => {
  const { kitchen, see, order } = openKitchen()
  await see(order('later'))
  await see(waitSeconds(62))
  kitchen.outcomes['order 1'] = 'draft'
  // The round of questions before the attempt finds order 1 missing. For the very order that is
  // being sent, such news is dropped and the attempt goes on; it would otherwise end there.
  expect(await see(order('later'))).toEqual(['draft of soup, order 1', 'soup, order 1', 'unknown'])
})

test('whoever wants another order all the same is asked once, and hears no more that the first is missing', async () => {
  const { kitchen, see, order } = openKitchen()
  await see(order('later'))
  choose('salad')
  await see(order('later', true))
  kitchen.outcomes['order 2'] = 'placed'
  expect(await see(waitSeconds(30))).toEqual(['placed'])
  choose('cake')
  // The checkout remembers that order 1 was accepted, so the cake raises no question. It is order
  // 3, since the placed order 2 has left the basket.
  expect(await see(order('later'))).toEqual(['draft of cake, order 3', 'cake, order 3', 'unknown'])
  kitchen.outcomes['order 1'] = 'draft'
  expect(await see(waitSeconds(120))).toEqual([])
})

test('a payment that was left for another basket is not asked about', async () => {
  const { kitchen, see, order } = openKitchen()
  kitchen.outcomes['order 1'] = 'draft'
  // An order that was only to be paid online isn't given 60 seconds to arrive: "draft" is taken at
  // its word, as nobody having paid.
  await see(order('online'))
  store.dispatch({ type: 'CART_RENEWED', cart: 'Basket', trackingId: 'order 1' })
  choose('salad')
  expect(await see(order('later'))).toEqual([
    'draft of salad, order 2',
    'salad, order 2',
    'unknown',
  ])
})

test('what was paid meanwhile is neither paid again nor given back for another order', async () => {
  const { kitchen, see, order } = openKitchen()
  kitchen.outcomes['order 1'] = 'draft'
  await see(order('online'))
  kitchen.outcomes['order 1'] = 'payment_awaited'
  // The round of questions turns the order into a paid one before anything is priced, so no draft
  // is made and no second payment page opens.
  expect(await see(order('online'))).toEqual([])
  expect(getPaymentPages()).toEqual(['order 1'])
  choose('salad')
  expect(await see(order('later'))).toEqual(['draft of salad, order 2', 'unconfirmed'])
  // Being sure accepts order 1 as it is. As it is paid, it isn't marked as repeated.
  expect(await see(order('later', true))).toEqual([
    'draft of salad, order 2',
    'salad, order 2',
    'unknown',
  ])
})

test.for([
  ['something else', 'paid', ['not_sent', 'placed']],
  ['the same once more', 'repeated', ['placed']],
] as const)(
  'whoever orders %s just when an earlier order is confirmed is told what is true of both',
  async ([, status, told]) => {
    const { kitchen, basket, see, order } = openKitchen()
    const ids = { trackingId: 'earlier', orderId: 2 }
    const earlier = { ...basket.createOrder(), ...ids, status, way: 'online' } as const
    store.dispatch({ type: 'ORDER_LEFT', cart: 'Basket', order: earlier })
    kitchen.outcomes.earlier = 'placed'
    // The news of the earlier order ends the attempt before anything is sent. The last news is
    // told first, hence "not_sent" before "placed".
    expect(await see(order('later'))).toEqual(told)
  },
)

test('of what may have gone through, nobody says that it was not sent', async () => {
  const { kitchen, basket, see, order } = openKitchen()
  const ids = { trackingId: 'earlier', orderId: 2 }
  const earlier = { ...basket.createOrder(), ...ids, status: 'paid', way: 'online' } as const
  store.dispatch({ type: 'ORDER_LEFT', cart: 'Basket', order: earlier })
  await see(order('later', true))
  kitchen.outcomes.earlier = 'placed'
  // The basket's own order was sent before and is still unknown, so "not_sent" is left out, though
  // this attempt sends nothing.
  expect(await see(order('later'))).toEqual(['placed'])
})

test('an order is told as it was found, not as it was sent', async () => {
  const { kitchen, checkout, see, order } = openKitchen()
  await see(order('later'))
  kitchen.ask.mockImplementation(async sent => {
    // Changes the kept order while the question about it is still open.
    store.dispatch({ type: 'ORDER_LEFT', cart: 'Basket', order: { ...sent, orderId: 7 } })
    return 'placed'
  })
  await see(checkout.follow())
  expect(kitchen.toldOf).toMatchObject({ orderId: 7 })
})

test('a draft that is refused because it was ordered, unknown to this device, is told as placed', async () => {
  const { kitchen, checkout, basket } = openKitchen()
  kitchen.refuses = () => true
  kitchen.outcomes['order 1'] = 'placed'
  // Refused, the draft asks about the basket's order although none is kept. It returns the news to
  // its caller and doesn't tell it.
  expect(await checkout.draft(basket)).toMatchObject({ notice: 'placed' })
})

test('two days later, nobody asks about an order any more', async () => {
  const { kitchen, checkout, see, order } = openKitchen()
  await see(order('later'))
  kitchen.outcomes['order 1'] = 'placed'
  // An order for the 10th is compared with the 11th on the 12th: being older, it is dropped before
  // the questions go out.
  vi.setSystemTime(Date.now() + 48 * 3_600_000)
  expect(await see(checkout.follow())).toEqual([])
})

test('a payment that was left is gone on with, also where its order takes no changes any more', async () => {
  const { kitchen, see, order } = openKitchen()
  kitchen.outcomes['order 1'] = 'draft'
  await see(order('online'))
  await see(order('online'))
  kitchen.refuses = id => id === 'order 1'
  // The refused draft doesn't stop a payment: the earlier price of the soup still holds, so the
  // page opens a third time. Paid later, the same refusal locks order 1 and prices the soup as
  // order 2.
  expect(await see(order('online'))).toEqual(['draft of soup, order 1'])
  expect(getPaymentPages()).toEqual(['order 1', 'order 1', 'order 1'])
  // Paid on pickup, it would be a second order.
  expect(await see(order('later'))).toEqual([
    'draft of soup, order 1',
    'draft of soup, order 2',
    'unconfirmed',
  ])
})

test('an order that was tried both ways is placed whichever has arrived', async () => {
  const { kitchen, see, order } = openKitchen()
  await see(order('later'))
  // Nothing is priced again, as the unknown order keeps its draft. The other way to pay makes it
  // "both", since either try may arrive.
  expect(await see(order('online'))).toEqual([])
  expect(getPaymentPages()).toEqual(['order 1'])
  expect(kitchen.ask.mock.lastCall).toMatchObject([{ way: 'both' }])
  kitchen.outcomes['order 1'] = 'placed'
  expect(await see(order('online'))).toContain('placed')
  expect(getPaymentPages()).toEqual(['order 1'])
})

test('a price that is refused is not asked for again and again', async () => {
  const { kitchen, checkout, basket, see } = openKitchen()
  kitchen.refuses = () => true
  // Once as order 1, and once more under a new id, as order 1 might have been in the way.
  expect(await see(checkout.draft(basket))).toHaveLength(2)
  // Neither with a new order, nor where something is missing, would another one be taken.
  const isNew = { ...basket, getIds: () => ({ trackingId: 'order 1', orderId: undefined }) }
  expect(await see(checkout.draft(isNew))).toHaveLength(1)
  const isShort = { ...basket, check: async () => ({ ok: true, notice: 'gone' as const }) }
  expect(await see(checkout.draft(isShort))).toHaveLength(1)
})

test('a payment that is checked for minutes is asked about ever more rarely, and told once it is known', async () => {
  const { kitchen, checkout, see, order } = openKitchen()
  kitchen.outcomes['order 1'] = 'payment_awaited'
  await see(order('online'))
  await see(checkout.comeBack({ trackingId: 'order 1' }, 'payment_awaited'))
  kitchen.ask.mockClear()
  await vi.advanceTimersByTimeAsync(600_000)
  expect(kitchen.ask.mock.calls.length).toBeLessThan(25)
  await vi.advanceTimersByTimeAsync(3_600_000)
  // The count goes on from the first ten minutes, so the whole hour after them adds few questions.
  expect(kitchen.ask.mock.calls.length).toBeLessThan(37)
  kitchen.outcomes['order 1'] = 'placed'
  // The next question may be far off by now, so there is plenty of time for it to come.
  await vi.advanceTimersByTimeAsync(3_600_000)
  expect(kitchen.told).toEqual(['placed'])
})

test.for([
  ['is being paid', 'payment_awaited', ['paid']],
  ['was turned down since it was missing', 'refused', []],
] as const)(
  'a draft that is refused because its order %s leaves that as it is',
  async ([, outcome, statuses]) => {
    const { kitchen, checkout, basket, see } = openKitchen()
    const order = { ...basket.createOrder(), status: 'failed', way: 'both' } as const
    store.dispatch({ type: 'ORDER_LEFT', cart: 'Basket', order })
    kitchen.refuses = id => id === 'order 1'
    kitchen.outcomes['order 1'] = outcome
    choose('salad')
    await see(checkout.draft(basket))
    // After asking, the draft looks the order up again. One that is now paid keeps that status and
    // doesn't become unknown, and one that has left the list isn't put back.
    expect(checkout.getState().openOrders?.map(({ status }) => status)).toEqual(statuses)
  },
)

test('an order that is refused because it is being paid has not failed', async () => {
  const { kitchen, checkout, see, order } = openKitchen()
  kitchen.outcomes['order 1'] = 'draft'
  await see(order('online'))
  kitchen.whilePricing = () => {
    kitchen.outcomes['order 1'] = 'payment_awaited'
  }
  kitchen.takes = false
  // After a refusal, the back end is asked once more. It says that a payment is being checked, so
  // neither "failed" nor anything else is told.
  expect(await see(order('later'))).toEqual(['draft of soup, order 1', 'soup, order 1'])
  expect(checkout.getState().openOrders).toMatchObject([{ status: 'paid' }])
})

/*
 * Runs lists of actions through the whole order reducer and checks the state that comes out, so
 * cart, open orders, menus and table are tested together. Small builders make the lines, carts and
 * actions. They lean on shared defaults: a cart is tracked as "first" unless told otherwise, and
 * the draft and the news of an order are for "first", too. A second cart therefore needs an id of
 * its own.
 */
import { expect, test } from 'vitest'
import { formatDay } from '@/helpers/dates/formatDay'
import type { OrderEvent } from '@/helpers/orders/followOrder'
import type { OrderStatus } from '@/helpers/orders/OpenOrder'
import type { OrderAction } from '../types/OrderAction'
import type { OrderCart, OrderCartItem } from '../types/OrderCart'
import type { OrderState } from '../types/OrderState'
import { orderReducer } from './orderReducer'

/**
 * Carts and menus share this one value, so they name the same day even if midnight passes during a
 * run.
 */
const today = formatDay(new Date())

/**
 * Lines differ only in id, name and quantity. They are the same dish to whatever compares dishes,
 * which the test of joined carts needs.
 */
const line = (id: string, quantity = 1): OrderCartItem => ({
  id,
  menuItemId: 1,
  foodItemId: 11,
  uomId: 5,
  name: `Dish ${id}`,
  description: '',
  portion: '',
  portionSize: '',
  img: '',
  price: 4,
  quantity,
  isVegan: false,
  isVegetarian: false,
})

const createCart = (lines: OrderCartItem[], submissionTrackingId = 'first'): OrderCart => ({
  siteId: 'campus',
  facilityId: 'ponton',
  menuId: 7,
  date: today,
  moment: 'Lunch',
  submissionTrackingId,
  menuPortionItems: lines,
})

const draft = {
  pricedContent: '',
  orderId: 3,
  total: 7,
  promotionName: '',
  promotionalDiscountForItems: [{ foodItemId: 11, price: 3, discount: 1 }],
}

/**
 * Starting from undefined makes the reducer's default state step in at the first action. Without
 * any action the result would be undefined, hence the `?.` in the tests.
 */
const reduce = (...actions: OrderAction[]) =>
  actions.reduce<OrderState | undefined>(orderReducer, undefined)

const begin = (...lines: OrderCartItem[]): OrderAction => ({
  type: 'CART_INITIALIZED',
  cart: createCart(lines),
})
/**
 * Carries no `cart`, so it can set the draft of the current cart but leaves open orders as they
 * are.
 */
const priced: OrderAction = {
  type: 'ORDER_DRAFT_PERSISTED',
  orderDraft: draft,
  trackingId: 'first',
}

/**
 * The order takes its ids from the cart it is given, which need not equal the cart in the state:
 * tests use that to let the two drift apart.
 */
const leave = (cart: OrderCart, status: OrderStatus = 'unknown'): OrderAction => {
  const { submissionTrackingId: trackingId, siteId, date } = cart
  const order = { trackingId, siteId, date, status, way: 'online', draft, cart } as const
  return { type: 'ORDER_LEFT', cart: 'Order', order }
}
/**
 * News is about the order tracked as "first", whatever cart is there by then.
 */
const hear = (event: OrderEvent): OrderAction => ({
  type: 'ORDER_HEARD_OF',
  cart: 'Order',
  trackingId: 'first',
  event,
})
const leavePayment = leave(createCart([line('a')]), 'unpaid')

// From a, b, c, one more of a gives b, c and then a with quantity 2.
test('a changed quantity takes its line to the end', () => {
  const state = reduce(begin(line('a'), line('b'), line('c')), {
    type: 'CART_ITEM_QUANTITY_INCREASED',
    menuItemId: 'a',
  })
  expect(state?.cart?.menuPortionItems).toEqual([line('b'), line('c'), line('a', 2)])
})

// Two of these empty the lines and so reach the end through `putCart`; clearing drops cart and
// draft directly.
test.for<OrderAction>([
  { type: 'CART_ITEM_QUANTITY_DECREASED', menuItemId: 'a' },
  { type: 'CART_ITEMS_REMOVED', menuItemsIds: ['a'] },
  { type: 'CART_CLEANED' },
])('the last line takes cart and draft with it: $type', action => {
  const state = reduce(begin(line('a')), priced, action)
  expect(state).toMatchObject({ cart: undefined, draft: undefined })
})

/**
 * The spot is set along with the text to show that only the text outlives the cart.
 */
const note: OrderAction = {
  type: 'SET_PICKUP_INFORMATION',
  pickupInformation: { pickupInstructions: 'No nuts', pickupSpotId: '1' },
}
/**
 * The line has quantity 1, so one less is 0 and removes it.
 */
const change: OrderAction = { type: 'CART_ITEM_QUANTITY_DECREASED', menuItemId: 'a' }
const beginElsewhere: OrderAction = {
  type: 'CART_INITIALIZED',
  cart: { ...createCart([line('b')]), facilityId: 'verriere' },
}

// Where the third entry is left out, nothing may be kept. Notes are held by facility: a cart at
// "verriere" neither gets the one of "ponton" nor wipes it out, so it is there again on the way
// back. Clearing and ordering both end it.
test.for<[what: string, OrderAction[], kept?: string]>([
  ['another dish', [change, begin(line('b'))], 'No nuts'],
  ['the next day', [{ type: 'CART_EXPIRED' }, begin(line('b'))], 'No nuts'],
  ['a dish of another restaurant', [change, beginElsewhere]],
  [
    'a cart at another restaurant in between',
    [change, beginElsewhere, { ...change, menuItemId: 'b' }, begin(line('b'))],
    'No nuts',
  ],
  ['a cart that is cleared', [{ type: 'CART_CLEANED' }, begin(line('b'))]],
  ['one that is cleared when it is empty', [change, { type: 'CART_CLEANED' }, begin(line('b'))]],
  ['an order', [leave(createCart([line('a')])), hear('placed'), begin(line('b'))]],
])('what is written for the kitchen and %s', ([, actions, kept]) => {
  const { cart } = reduce(begin(line('a')), note, ...actions) ?? {}
  expect(cart?.pickupInformation?.pickupInstructions).toBe(kept)
  expect(cart?.pickupInformation?.pickupSpotId).toBeUndefined()
})

// The portion costs 6 and Feta 3 with the first one free, so two of them add 3: the line goes from
// 4 to 9. The other line has a `menuItemId` that is not on the menu and keeps its 4.
test('dishes in the cart cost what the menu says now, with what was chosen', () => {
  const option = { id: 2, name: 'Feta', price: 3, firstFree: 1 }
  const portion = {
    portionId: 'm',
    isDefault: true,
    foodItemId: 11,
    uomId: 5,
    price: 6,
    allergens: [],
    modifiers: [{ id: 1, modifierItems: [option] }],
  }
  const items = [{ menuItemId: 1, productPortions: [portion] }]
  const menu = {
    id: 7,
    facilityId: 'ponton',
    date: today,
    dayParts: [{ name: 'Lunch', sections: [{ name: 'Salads', items }] }],
  }
  const values = [{ valueId: 2, quantity: 2, price: 1, isFirstSelected: true }]
  const salad = { ...line('a'), modifiers: [{ modifierId: 1, values }] }
  const read: OrderAction = {
    type: 'FACILITY_MENUS_FETCHING_FINISHED',
    siteId: 'campus',
    date: today,
    menus: JSON.stringify([menu]),
  }
  // A mark of its own lets the last check tell a draft that was reset from one that was left
  // alone.
  const orderDraft = { ...draft, pricedContent: 'before' }
  const state = reduce(
    begin(salad, { ...line('b'), menuItemId: 2 }),
    { type: 'ORDER_DRAFT_PERSISTED', orderDraft, trackingId: 'first' },
    read,
  )
  expect(state?.cart?.menuPortionItems.map(({ price }) => price)).toEqual([9, 4])
  // The total has to follow.
  expect(state?.draft?.pricedContent).not.toBe('before')
})

// The first three find no cart to change. The last one brings a cart, but one without lines, which
// is not kept.
test.for<OrderAction>([
  { type: 'CART_ITEM_ADDED', menuItem: line('a') },
  { type: 'SET_PICKUP_INFORMATION', pickupInformation: { pickupPhoneNumber: '1' } },
  { type: 'SET_ORDERING_AVAILABILITY', trackingId: 'first', orderingEnabled: false },
  begin(),
])('only a first line makes a cart: $type does not', action => {
  expect(reduce(action)?.cart).toBeUndefined()
})

// In turn: the draft is taken for its own cart, goes when another cart begins, and is ignored when
// it arrives after that.
test('a draft counts only for the cart that it was made of', () => {
  const other: OrderAction = { type: 'CART_INITIALIZED', cart: createCart([line('b')], 'second') }
  expect(reduce(begin(line('a')), priced)?.draft).toEqual(draft)
  expect(reduce(begin(line('a')), priced, other)?.draft).toBeUndefined()
  expect(reduce(begin(line('a')), other, priced)?.draft).toBeUndefined()
})

// The second cart has to come out equal to what was put in, without even the flag for ordering.
test('the next free time counts only for the cart that it was asked for', () => {
  const found: OrderAction = {
    type: 'SET_ORDERING_AVAILABILITY',
    trackingId: 'first',
    orderingEnabled: true,
    pickupInformation: { pickupSpotId: '1', pickupTimeSlotId: '2' },
  }
  const other = createCart([line('b')], 'second')
  expect(reduce(begin(line('a')), found)?.cart).toMatchObject({
    orderingEnabled: true,
    pickupInformation: { pickupTimeSlotId: '2' },
  })
  expect(reduce({ type: 'CART_INITIALIZED', cart: other }, found)?.cart).toEqual(other)
})

test('an accepted order takes its cart and the table along, and is what is told of it', () => {
  const state = reduce(
    begin(line('a', 2)),
    priced,
    { type: 'TABLE_SET', tableNumber: '7' },
    leave(createCart([line('a', 2)])),
    hear('placed'),
  )
  // The order that was left is kept as `placed`, with its own cart and draft, after both are gone
  // from the state.
  expect(state?.placed).toMatchObject({ draft, cart: { menuPortionItems: [line('a', 2)] } })
  // `toHaveProperty` also finds keys that hold undefined, so these checks ask for the keys
  // themselves to be gone.
  expect(state).not.toHaveProperty('cart')
  expect(state).not.toHaveProperty('draft')
  expect(state).not.toHaveProperty('tableNumber')
})

test('a guest who gets an account keeps the cart, but not what was agreed for the guest', () => {
  // `LOGGED_IN` is typed beside `OrderAction`, not in it, so it goes to the reducer directly
  // instead of through `reduce`.
  const state = orderReducer(reduce(begin(line('a')), priced), { type: 'LOGGED_IN' })
  expect(state.cart?.menuPortionItems).toEqual([line('a')])
  expect(state.cart?.submissionTrackingId).not.toBe('first')
  expect(state).not.toHaveProperty('draft')
})

// The phone number belongs to the person and not to a place, so it has to outlive the change that
// sets spot and time to null.
test('another way to get an order has places and times of its own', () => {
  const pickupInformation = { pickupSpotId: '1', pickupTimeSlotId: '2', pickupPhoneNumber: '3' }
  const state = reduce(
    begin(line('a')),
    { type: 'SET_PICKUP_INFORMATION', pickupInformation },
    { type: 'FULFILLMENT_TYPE_SET', fulfillmentType: { id: 2, type: 'DineIn' } },
  )
  expect(state?.cart?.pickupInformation).toMatchObject({
    pickupSpotId: null,
    pickupTimeSlotId: null,
    pickupPhoneNumber: '3',
  })
})

// One a was sent. The cart then grew to two of a and one b, so taking out what was sent leaves one
// of each. These get a new tracking id, and the table stays for their order.
test('what was paid after all leaves the cart, and what was added since stays, to be ordered by itself', () => {
  const more: OrderAction = { type: 'CART_ITEM_QUANTITY_INCREASED', menuItemId: 'a' }
  const state = reduce(
    begin(line('a')),
    { type: 'TABLE_SET', tableNumber: '7' },
    leavePayment,
    more,
    { type: 'CART_ITEM_ADDED', menuItem: line('b') },
    hear('placed'),
  )
  expect(state?.placed?.cart?.menuPortionItems).toEqual([line('a')])
  expect(state?.cart?.menuPortionItems).toEqual([line('a'), line('b')])
  expect(state?.cart?.submissionTrackingId).not.toBe('first')
  expect(state?.tableNumber).toBe('7')
})

// The new cart has neither the id nor a line of the order, and in the second case there is no cart
// at all. Either way the news must not take the table that was set afterwards.
test.for([
  ['a cart', createCart([line('b')], 'second')],
  ['a table', undefined],
] as const)('what was paid after all leaves %s alone that was chosen since', ([, cart]) => {
  const state = reduce(
    begin(line('a')),
    leavePayment,
    cart ? { type: 'CART_INITIALIZED', cart } : { type: 'CART_CLEANED' },
    { type: 'TABLE_SET', tableNumber: '7' },
    hear('placed'),
  )
  expect(state).toMatchObject({ tableNumber: '7', placed: { trackingId: 'first' } })
  expect(state?.cart).toEqual(cart)
})

// The order was left with one a, then the back end took three. All three have to go: subtracting
// the one that was first sent would leave two in the cart.
test('whoever pays a payment page that was left pays what the back end has taken last', () => {
  const cart = createCart([line('a', 3)])
  const state = reduce(begin(line('a', 3)), leavePayment, { ...priced, cart }, hear('placed'))
  expect(state?.placed?.cart?.menuPortionItems).toEqual([line('a', 3)])
  expect(state?.cart).toBeUndefined()
})

// Only "draft" keeps the id. After the other events the dishes stay, but the next try has to count
// as a new order.
test.for([
  ['draft', true],
  ['refused', false],
  ['cancelled', false],
  ['declined', false],
] as const)('after "%s", the next try goes out under the same ids: %s', ([event, isSame]) => {
  const state = reduce(begin(line('a')), leavePayment, hear(event))
  expect(state?.cart?.menuPortionItems).toEqual([line('a')])
  expect(state?.cart?.submissionTrackingId === 'first').toBe(isSame)
})

const others = createCart([line('b')], 'second')
const ofMenu: OrderAction = { type: 'CART_INITIALIZED', cart: others }
/**
 * Only the menu differs, which is enough to keep the dishes of the order out of this cart.
 */
const ofAnother: OrderAction = { type: 'CART_INITIALIZED', cart: { ...others, menuId: 8 } }

// Joined dishes add up: the a of the order and the b in the cart are the same dish, so b has
// quantity 2 afterwards.
test.for<[what: string, since: OrderAction[], lines?: OrderCartItem[]]>([
  ['are in the cart again when nothing has come of it', [hear('declined')], [line('a')]],
  ['join a cart of the same menu', [ofMenu, hear('refused')], [line('b', 2)]],
  ['join no other cart', [ofAnother, hear('refused')], [line('b')]],
  ['can be ordered once more', [hear('repeated')], [line('a')]],
  ['stay in a cart that is ordered once more', [hear('repeated'), hear('placed')], [line('a')]],
  ['leave for good with the order', [hear('placed')], undefined],
])('the dishes of whoever has paid %s', ([, since, lines]) => {
  // Awaiting a payment already takes the dishes out, so each case starts without a cart and shows
  // what brings them back.
  const paid = reduce(begin(line('a')), leavePayment, hear('payment_awaited'))
  expect(paid?.cart).toBeUndefined()
  const state = since.reduce(orderReducer, paid as OrderState)
  expect(state.cart?.menuPortionItems).toEqual(lines)
  expect(state.cart?.submissionTrackingId).not.toBe('first')
})

// Taking the order out also drops the table from the state, so the 7 can only come back from the
// cart that the order kept.
test('whoever sat at a table has it back with the dishes', () => {
  const cart = { ...createCart([line('a')]), table: '7' }
  const state = reduce(
    { type: 'CART_INITIALIZED', cart },
    { type: 'TABLE_SET', tableNumber: '7' },
    leave(cart, 'unpaid'),
    hear('payment_awaited'),
    hear('declined'),
  )
  expect(state).toMatchObject({ tableNumber: '7', cart: { table: '7' } })
})

// What the new cart says comes first and the text of the order follows on a line of its own,
// unless both say the same.
test.for([
  ['', 'No nuts'],
  ['No nuts', 'No nuts'],
  ['No onions', 'No onions\nNo nuts'],
])(
  'what is written for the kitchen comes back with the dishes to a cart that says "%s"',
  ([pickupInstructions, joined]) => {
    // This cart says nothing itself; "No nuts" stands only in the order, so that is where it has
    // to come from.
    const cart = createCart([line('a')])
    const state = reduce(
      begin(line('a')),
      leave({ ...cart, pickupInformation: { pickupInstructions: 'No nuts' } }, 'unpaid'),
      hear('payment_awaited'),
      ofMenu,
      { type: 'SET_PICKUP_INFORMATION', pickupInformation: { pickupInstructions } },
      hear('refused'),
    )
    expect(state?.cart?.pickupInformation?.pickupInstructions).toBe(joined)
  },
)

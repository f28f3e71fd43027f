/*
 * Runs lists of actions through the whole shop reducer and looks at the state that comes out, so
 * that carts, drafts, menus and open orders are tested together. The helpers at the top build the
 * actions: cart changes get the site id, and raw menus go through the schema first. The later
 * tests share one story of an order, from the cart through the draft to its leaving, and differ in
 * what is heard of it afterwards.
 */
import { parse } from 'valibot'
import { expect, test } from 'vitest'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import type { OrderEvent } from '@/helpers/orders/followOrder'
import { canJoinCart } from '../helpers/canJoinCart'
import { OfferingAnswer } from '../types/FacilityMenu'
import { fakeShopItem } from '../types/fakeShopItem'
import type { CartChange } from '../types/ShopAction'
import type { ShopCart } from '../types/ShopCart'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import type { ShopState } from '../types/ShopState'
import { shopReducer } from './shopReducer'

const siteId = 'campus'
const today = formatDay(new Date())
/**
 * Taken from the clock, as the code under test compares days with the real today: a fixed date
 * would pass one day and change the results.
 */
const yesterday = formatDay(getDayAfter(-1))

/**
 * The start value is handed to `reduce` even when it is undefined. The first action then meets the
 * reducer's own initial state, and isn't taken for a state itself.
 */
const apply = (actions: object[], state?: ShopState) =>
  actions.reduce<ShopState | undefined>(
    (before, action) => shopReducer(before, action as never),
    state,
  ) as ShopState
const change = (...changes: CartChange[]) => changes.map(action => ({ ...action, siteId }))
/**
 * Gives pairs of id and quantity, or undefined where the site has no cart yet.
 */
const getLines = ({ cart }: ShopState) => cart[siteId]?.items.map(({ id, qty }) => [id, qty])
/**
 * Parsing fills in what the short menus of the tests leave out. `fields` comes last, so that a
 * test can set another day.
 */
const takeMenus = (menus: object[], fields = {}) => ({
  type: 'PRODUCTS_SUCCESS_ALL',
  facilityId: 'canteen',
  menuDate: today,
  ...parse(OfferingAnswer, { menus }),
  ...fields,
})

const coffee = fakeShopItem({ id: 'coffee', strDate: today })
const add = (options = {}, menuItem = coffee): CartChange => ({
  type: 'CART_ADD_ITEM',
  menuItem,
  options,
})

test('an offering is read in all forms that it may have', () => {
  const group = (fields: object, ...values: object[]) => ({
    ModifierId: 1,
    name: 'A',
    values,
    ...fields,
  })
  // Each field takes a form that is easy to get wrong: names in mixed case, a text where a boolean
  // belongs, escaped characters, an allergen that is only a name, and options out of order.
  const item = {
    id: 'a|b',
    name: 'Caf&eacute; &amp; milk',
    category: 'Hot &amp; cold',
    displayPrice: '2.40 EUR',
    listImageUrl: 'javascript:void(0)',
    detailImageUrl: 'https://a.example/coffee.jpg',
    portionSize: 200,
    allergens: [
      { name: 'Milk', contains: true },
      { name: 'Nuts', contains: false },
      { name: 'Eggs', contains: 'true' },
      { name: 'Cr&egrave;me' },
      'Fish',
    ],
    nutritionFacts: { Calories: '12', saturatedFat: '1g', fat: 0 },
    modifiers: [
      group({ selectionLimit: 1, ISREQUIRED: true, type: 2 }),
      group({ selectionLimit: 2, type: 2 }),
      group(
        { type: 1, sourceSystemKey: 'Group|1' },
        { valueId: 2, sortOrder: 2, MaximumQuantity: 4, SourceSystemKey: 'Option|2' },
        { valueId: 1, sortOrder: 1, minimumquantity: 1 },
      ),
    ],
  }
  // The same dish twice, to see that a menu lists it once.
  const sections = [{ items: [item, item] }]
  const { menus } = apply([
    takeMenus([
      { id: 'old', dayparts: [{ name: 'Lunch', sections }] },
      {
        id: '7',
        dayparts: [
          { name: 'LUNCH', sections },
          { name: 'Brunch', sections },
          { name: 'Dinner', sections: [] },
        ],
      },
    ]),
  ])
  // Both menus have a lunch, and the later one wins. Brunch becomes `dailyMenu`, and the dinner
  // without sections gives no menu at all.
  expect(menus.map(({ menuId, moment }) => [menuId, moment])).toEqual([
    ['7', 'lunch'],
    ['7', 'dailyMenu'],
  ])
  expect(menus[0]?.items).toHaveLength(1)
  // Nuts are left out, as `contains` is false, while the text 'true' falls back to true and keeps
  // the eggs. The fat of 0 isn't listed. An option without a maximum gets 99, and the options are
  // sorted, so that 1 comes before 2.
  expect(menus[0]?.items[0]).toMatchObject({
    id: `a|b|canteen|${today}|lunch`,
    name: 'Café & milk',
    category: 'Hot & cold',
    consumerPrice: 2.4,
    thumbnailUrl: 'https://a.example/coffee.jpg',
    portionSize: '200',
    allergens: ['Milk', 'Eggs', 'Crème', 'Fish'],
    nutritionFacts: [
      { key: 'calories', value: '12' },
      { key: 'saturatedFat', value: '1g' },
    ],
    modifiers: [
      { type: 'radio', multiple: false },
      { type: 'checkbox', multiple: true },
      {
        type: 'qtySelector',
        selectionLimit: 9,
        sourceSystemKey: 'Group|1',
        options: [
          { id: '1', minQty: 1, maxQty: 99 },
          { id: '2', minQty: 0, maxQty: 4, sourceSystemKey: 'Option|2' },
        ],
      },
    ],
  })
})

test('past days go with the next offering, and lines follow what is offered now', () => {
  const old = fakeShopItem({ id: 'old', strDate: yesterday })
  const item = { id: 'c', displayPrice: 3, isOrderable: true }
  const id = `c|canteen|${today}|lunch`
  // The first offering and the draft are of yesterday. Only the second offering, of today, makes
  // the reducer drop them, along with the line `old`.
  const state = apply([
    takeMenus([{ id: '1', dayparts: [{ name: 'Lunch', sections: [{ items: [item] }] }] }], {
      menuDate: yesterday,
    }),
    ...change(
      add({}, old),
      add({}, fakeShopItem({ id, strDate: today })),
      add({}, fakeShopItem({ id: 'gone', strDate: today })),
      add({}, fakeShopItem({ id: 'far', strDate: today, facilityId: 'bar' })),
    ),
    { type: 'ORDER_DRAFT_POSTING', menuId: '7', strDate: yesterday, submissionTrackingId: 'a' },
    takeMenus([{ id: '8', dayparts: [{ name: 'Lunch', sections: [{ items: [item] }] }] }]),
  ])
  expect(state.menus.map(({ strDate }) => strDate)).toEqual([today])
  expect(state.draftOrders).toEqual([])
  // The dish that is offered again takes the new price and menu. `gone` is missing from the
  // canteen's offering and can't be ordered any more, while `far` is of another facility, about
  // which this offering says nothing.
  expect(state.cart[siteId]?.items).toMatchObject([
    { id, menuItem: { consumerPrice: 3, menuId: '8' } },
    { id: 'gone', menuItem: { isOrderable: false } },
    { id: 'far', menuItem: { isOrderable: true } },
  ])
})

test('a line that was counted down to nothing is in nobody’s way', () => {
  const none: CartChange = { type: 'CART_ITEM_CHANGE_QTY', id: 'coffee', qty: 0 }
  // The line is still in the cart here, with a quantity of 0: only the next added dish clears it
  // away.
  const state = apply(change(add(), none))
  const elsewhere = fakeShopItem({ id: 'tea', facilityId: 'bar' })
  expect(canJoinCart(state.cart[siteId] as ShopCart, elsewhere)).toBe(true)
  expect(getLines(apply(change(add()), state))).toEqual([['coffee', 1]])
  expect(getLines(apply(change(add({}, elsewhere)), state))).toEqual([['tea', 1]])
})

test('a line that comes to the choice of another one stays its own', () => {
  // The second add changes nothing, as that choice is there already. The replaced line then wants
  // the id `coffee&&1=1`, finds it taken and gets `&2`, by which the last action reaches it alone.
  const state = apply(
    change(
      add({ 1: 1 }),
      add({ 1: 1 }),
      add({ 2: 1 }),
      {
        type: 'CART_ITEM_REPLACE',
        replacedCartItemId: 'coffee&&2=1',
        replacementOptions: { 1: 1 },
      },
      { type: 'CART_ITEM_CHANGE_QTY', id: 'coffee&&1=1&2', qty: 3 },
    ),
  )
  expect(getLines(state)).toEqual([
    ['coffee&&1=1', 1],
    ['coffee&&1=1&2', 3],
  ])
})

test('a cart is cleaned of what has passed, and remembers why it is empty', () => {
  const old = add({}, fakeShopItem({ id: 'old', strDate: yesterday }))
  const clean: CartChange = { type: 'CART_CLEAN' }
  const none: CartChange = { type: 'CART_ITEM_CHANGE_QTY', id: 'coffee&&1=1', qty: 0 }
  // Of three lines, one goes for its quantity of 0 and one for its day.
  expect(getLines(apply(change(add(), add({ 1: 1 }), old, none, clean)))).toEqual([['coffee', 1]])
  const ended = apply(change(old, clean))
  expect(ended.cart[siteId]).toMatchObject({ items: [], hasEnded: true })
  // A new dish ends the memory of why the cart was empty.
  expect(apply(change(add()), ended).cart[siteId]?.hasEnded).toBeUndefined()
})

const address = { menuId: '7', strDate: today }
const sent: SentShopOrder = {
  trackingId: 'a',
  siteId,
  date: today,
  status: 'unpaid',
  way: 'online',
  subCart: { ...address, items: [{ id: 'coffee', menuItem: coffee, options: {}, qty: 1 }] },
}
/**
 * The draft has to be posted before the order leaves, or the tests below would find no tracking id
 * to keep or drop.
 */
const ordered = [
  ...change(add()),
  { type: 'ORDER_DRAFT_POSTING', ...address, submissionTrackingId: 'a' },
  // What the other cart's module says of its own draft.
  { type: 'ORDER_DRAFT_PERSISTED', orderDraft: {}, trackingId: 'b' },
  { type: 'ORDER_LEFT', cart: 'Shop', order: sent },
]
const hear = (event: OrderEvent) => ({
  type: 'ORDER_HEARD_OF',
  cart: 'Shop',
  trackingId: 'a',
  event,
})

test('an order takes out of the cart what was sent, and nothing that came later', () => {
  const state = apply([
    ...ordered,
    ...change(
      { type: 'CART_ITEM_CHANGE_QTY', id: 'coffee', qty: 3 },
      add({}, fakeShopItem({ id: 'tea', strDate: today })),
    ),
    hear('placed'),
  ])
  // Of 3 coffees, the 1 that was sent goes. The tea was never part of the order.
  expect(getLines(state)).toEqual([
    ['coffee', 2],
    ['tea', 1],
  ])
  expect(state).toMatchObject({ draftOrders: [], openOrders: [], placed: { trackingId: 'a' } })
})

// A draft that may still be used keeps its id, while a refused one is dropped, so that the next
// try can't be taken for the same order. The coffee stays in the cart both times.
test.for<[OrderEvent, ids: string[]]>([
  ['draft', ['a']],
  ['refused', []],
])('after "%s", the next try has the ids %o', ([event, ids]) => {
  const state = apply([...ordered, hear(event)])
  expect(state.draftOrders.map(draft => draft.submissionTrackingId)).toEqual(ids)
  expect(getLines(state)).toEqual([['coffee', 1]])
})

const tea = add({}, fakeShopItem({ id: 'tea', strDate: today }))
/**
 * The same dish id as `tea`, but of another facility, so that the coffee can't be put back beside
 * it.
 */
const ofAnother = add({}, fakeShopItem({ id: 'tea', strDate: today, facilityId: 'bar' }))

// Each case lists what happens after the payment is awaited, and the lines that are then in the
// cart. In the last one, a coffee added later has the id of the one sent, and still isn't taken
// out a second time.
test.for<[what: string, since: object[], lines: [string, number][]]>([
  ['are in the cart again when nothing has come of it', [hear('declined')], [['coffee', 1]]],
  [
    'join a cart of the same menu',
    [...change(tea), hear('refused')],
    [
      ['tea', 1],
      ['coffee', 1],
    ],
  ],
  ['join no other cart', [...change(ofAnother), hear('refused')], [['tea', 1]]],
  ['stay in a cart that is ordered once more', [hear('repeated'), hear('placed')], [['coffee', 1]]],
  ['leave for good with the order', [...change(add()), hear('placed')], [['coffee', 1]]],
])('the dishes of whoever has paid %s', ([, since, lines]) => {
  const paid = apply([...ordered, hear('payment_awaited')])
  // The lines leave as soon as the payment is awaited, so whatever the cases find was put back or
  // added later.
  expect(getLines(paid)).toEqual([])
  expect(getLines(apply(since, paid))).toEqual(lines)
})

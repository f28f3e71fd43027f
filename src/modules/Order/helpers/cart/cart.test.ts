/*
 * Checks the rules of the cart: what a portion costs with its options, which lines count as the
 * same dish, when an order is for, what can no longer be ordered, how promotions are shared out,
 * and who may charge a department. Carts are cast from partial objects, while menus and option
 * groups go through their schemas and so get the defaults that the code relies on.
 */
import { parse } from 'valibot'
import { expect, test, vi } from 'vitest'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import type { ChosenModifier } from '../../types/DishChoice'
import { MenuModifier } from '../../types/MenuModifier'
import type { OrderCart, OrderCartItem } from '../../types/OrderCart'
import { OrderMenu } from '../../types/OrderMenu'
import { mapCartToPostDraftOrderRequest } from '../mapCartToPostDraftOrderRequest'
import { toChosenModifier } from '../toChosenModifier'
import { buildProductTotalPrice } from './buildProductTotalPrice'
import { canPlaceConferenceCateringOrder } from './canPlaceConferenceCateringOrder'
import { findLines } from './findLines'
import { getLineDiscount } from './getLineDiscount'
import { getUnavailableCartItemId } from './getUnavailableCartItemId'
import { mergeCartItemsDuplicates } from './mergeCartItemsDuplicates'

const line = (id: string, fields: Partial<OrderCartItem> = {}) =>
  ({ id, menuItemId: 1, foodItemId: 11, uomId: 5, quantity: 1, ...fields }) as OrderCartItem
const ids = (lines: { id: string }[]) => lines.map(({ id }) => id).join('')

// The group gives one free unit. In the first case option 7 is chosen first, so 0.5 × (2 − 1) and
// 1 × 2 are added to 10. In the second it is option 8: 1 × (2 − 1) and 0.5 × 2. An option's own
// number of 0 falls back to that of the group.
test.for([
  ['one unit of what was chosen first is free', 0, { 7: 2, 8: 2 }, [7, 8], 10 + 0.5 + 2],
  ['the first choice counts, not the first option', 0, { 7: 2, 8: 2 }, [8, 7], 10 + 1 + 1],
  ['an option’s own number goes before that of its group', 3, { 7: 4 }, [7], 10 + 0.5],
  ['fewer than are free cost nothing', 3, { 7: 2 }, [7], 10],
] as const)('%s', ([, firstFree, quantities, order, price]) => {
  const modifierItems = [
    { id: 7, price: 0.5, firstFree },
    { id: 8, price: 1 },
  ]
  const group = parse(MenuModifier, { id: 1, firstFree: 1, modifierItems })
  const counts: Record<number, number> = quantities
  const chosen = order.map(id => ({ id, quantity: counts[id] ?? 0 }))
  expect(buildProductTotalPrice(10, [toChosenModifier(group, chosen)])).toBeCloseTo(price)
})

/**
 * The first id counts as the one chosen first, so the order of the ids matters where a group has
 * free units.
 */
const pick = (modifierId: number, ids: number[], firstFree = 0): ChosenModifier => ({
  modifierId,
  firstFree,
  values: ids.map((valueId, index) => ({ valueId, quantity: 1, isFirstSelected: index === 0 })),
})
const lines = [
  line('a'),
  line('b', { modifiers: [pick(1, [7, 8]), pick(2, [9])] }),
  line('c', { modifiers: [pick(3, [7, 8], 1)] }),
  line('d', { uomId: 6 }),
  line('e', { menuItemId: 2 }),
]

// Where nothing is free, the order of groups and options makes no difference, so line b is found.
// In group 3 one unit is free, and choosing 8 before 7 would change the price, so that is another
// line.
test.for<[how: string, wanted: Partial<OrderCartItem> | undefined, found: string]>([
  ['in any way', undefined, 'abcd'],
  ['without options', {}, 'a'],
  [
    'with options, whichever was touched first',
    { modifiers: [pick(2, [9]), pick(1, [8, 7])] },
    'b',
  ],
  ['with a free one, which was chosen first', { modifiers: [pick(3, [7, 8], 1)] }, 'c'],
  ['with another free one', { modifiers: [pick(3, [8, 7], 1)] }, ''],
  ['in another size', { uomId: 6 }, 'd'],
  ['in a size that is not there yet', { uomId: 7 }, ''],
])('a dish %s has its lines', ([, wanted, found]) => {
  // An empty object still makes a choice, namely one without options, whereas undefined asks for
  // every line of the dish.
  const choice = wanted && line('', wanted)
  expect(ids(findLines(lines, 1, choice))).toBe(found)
})

// The quantities 1, 2 and 3 add up to 6 under the first id. Another size or another food item
// keeps a line separate.
test('lines that have become alike are one, and keep the first one’s name', () => {
  const alike = [line('a'), line('b', { quantity: 2 }), line('c', { quantity: 3 })]
  const others = [line('e', { uomId: 6 }), line('f', { foodItemId: 12 })]
  expect(mergeCartItemsDuplicates([...alike, ...others])).toEqual([
    line('a', { quantity: 6 }),
    ...others,
  ])
})

const now = new Date('2027-01-01T11:30:00')
const noon = { pickupTime: '2027-01-02T12:00:00' }
// A chosen time counts only together with its slot id. Without one, an order for another day gets
// the start of that day, and one for today the current moment.
test.for([
  ['today, at once', '2027-01-01', {}, now.toISOString()],
  ['tomorrow, while no time is chosen', '2027-01-02', {}, '2027-01-02T00:00:00'],
  ['at the chosen time', '2027-01-02', { ...noon, pickupTimeSlotId: '5' }, noon.pickupTime],
  ['tomorrow, when the chosen time is taken', '2027-01-02', noon, '2027-01-02T00:00:00'],
] as const)('an order is for %s', ([, date, pickupInformation, pickupDate]) => {
  // Only the date is faked, so timers keep running for real.
  vi.useFakeTimers({ now, toFake: ['Date'] })
  const cart = { date, pickupInformation, menuPortionItems: [line('a')] } as unknown as OrderCart
  expect(mapCartToPostDraftOrderRequest(cart, { theme: [] }).pickupDate).toBe(pickupDate)
})

const portion = { portionId: 'm', foodItemId: 11, uomId: 5, allergens: [] }
/**
 * The extra fields are spread last, so they can replace the portions or the flag of the one dish
 * on offer.
 */
const offer = (times: object, fields = {}) =>
  parse(OrderMenu, {
    id: 7,
    date: '2023-02-10',
    dayParts: [
      {
        sections: [
          {
            items: [
              { menuItemId: 1, isOrderable: true, productPortions: [portion], ...times, ...fields },
            ],
          },
        ],
      },
    ],
  })

// It is enough that the dish's time overlaps the day of the cart, but touching it is not: a time
// that starts at the next midnight or ends at the day's first moment makes the line unavailable.
test.for([
  ['begins with the day', { startTime: '2023-02-10T00:00:00', endTime: '2023-02-10T20:00:00' }, ''],
  [
    'is that of the day elsewhere',
    { startTime: '2023-02-10T05:00:00Z', endTime: '2023-02-11T05:00:00Z' },
    '',
  ],
  ['begins as the day ends', { startTime: '2023-02-11', endTime: '2023-02-12' }, 'a'],
  ['ends as the day begins', { startTime: '2023-02-09', endTime: '2023-02-10T00:00:00' }, 'a'],
  ['has no time', {}, 'a'],
] as const)('a dish whose time %s can be ordered, or is named', ([, times, unavailable]) => {
  const cart = { date: '2023-02-10', menuPortionItems: [line('a')] } as OrderCart
  expect(getUnavailableCartItemId(cart, offer(times)).join('')).toBe(unavailable)
})

test.for([
  ['the dish', { menuItemId: 2 }],
  ['its size', { productPortions: [{ ...portion, uomId: 6 }] }],
  ['nothing but the stock', { isOrderable: false }],
] as const)('a line can’t be ordered where %s is gone', ([, fields]) => {
  const cart = { date: '2023-02-10', menuPortionItems: [line('a')] } as OrderCart
  const times = { startTime: '2023-02-10', endTime: '2023-02-11' }
  // The unchanged offer has to pass first, which shows that the changed field alone is what makes
  // the line unavailable.
  expect(getUnavailableCartItemId(cart, offer(times))).toEqual([])
  expect(getUnavailableCartItemId(cart, offer(times, fields))).toEqual(['a'])
})

// Discounts are per unit and handed out in the order of the lines: the two units of a take 1 + 1,
// b gets the remaining 0.5, and c is another food item and gets nothing. That is why the whole
// cart is passed along with the line.
test('each line gets the promotions of its own units', () => {
  const cart = [line('a', { quantity: 2 }), line('b'), line('c', { foodItemId: 12 })]
  const unit = { foodItemId: 11, price: 3, discount: 1 }
  const discounts = [unit, unit, { ...unit, discount: 0.5 }]
  expect(cart.map(item => getLineDiscount(item, cart, discounts))).toEqual([2, 0.5, 0])
})

/**
 * The capitals here and in CAMPUS show that neither the role nor the site is compared by case.
 */
const role = 'consumer app user - Conference Catering - site'
test.for([
  ['a role among others, at their site', { role: ['Guest', role], rsid: 'CAMPUS' }, true, true],
  ['this role alone', { role, rsid: 'campus' }, true, true],
  ['another site', { role, rsid: 'hospital' }, true, false],
  ['no role', { rsid: 'campus' }, true, false],
  ['a menu that is for everybody', { role, rsid: 'campus' }, false, false],
] as const)('whether a department pays: %s', ([, claims, isCatering, isAllowed]) => {
  // The claims go in by way of a saved token, since the function takes only the menu's flag and
  // the site as arguments.
  saveTokens({ access_token: fakeToken(60, claims) })
  expect(canPlaceConferenceCateringOrder(isCatering, 'campus')).toBe(isAllowed)
})

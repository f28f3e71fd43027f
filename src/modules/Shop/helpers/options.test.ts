/*
 * Checks how options are chosen, how a choice is written into a cart line's id, and how it counts
 * in price and nutrition. The table runs changeOption on one group of two options, in which each
 * row overrides what it needs. The other tests build dishes from fakes and follow a choice through
 * renewal, the check for missing groups, the id and back, and the sums.
 */
import { expect, test } from 'vitest'
import { fakeShopGroup, fakeShopItem, fakeShopOption } from '../types/fakeShopItem'
import type { ChosenOptions } from '../types/ShopCart'
import type { ShopModifierGroup } from '../types/ShopMenu'
import {
  calculateCartItemId,
  getMenuItemIdFromCartItemId,
  getOptionsFromCartItemId,
} from './calculateCartItemId'
import { getItemPrice } from './getItemPrice'
import { changeOption, getMissingGroups, renewOptions } from './options'
import { sumNutrition } from './sumNutrition'

const onion = fakeShopOption({
  price: 1.5,
  nutritionFacts: [
    { key: 'calories', value: '100' },
    { key: 'fat', value: '0.2g' },
  ],
})
const tomato = fakeShopOption({ id: '63', maxQty: 2 })
/**
 * Tomato stops at 2 by its own maxQty and the group at 3, so each limit can be met without the
 * other.
 */
const extras = fakeShopGroup({ options: [onion, tomato], selectionLimit: 3 })

const once = { multiple: false, selectionLimit: 1 }
test.for<
  [
    what: string,
    group: Partial<ShopModifierGroup>,
    chosen: ChosenOptions,
    id: string,
    quantity: number,
    expected: ChosenOptions,
  ]
>([
  ['one more', {}, { 62: 1 }, '62', 2, { 62: 2 }],
  ['more than the group allows', {}, { 62: 2, 63: 1 }, '62', 3, { 62: 2, 63: 1 }],
  ['more than there are of it', {}, { 63: 2 }, '63', 3, { 63: 2 }],
  ['fewer, although the group is full', {}, { 62: 3 }, '62', 2, { 62: 2 }],
  ['another one where there is only one', once, { 62: 1 }, '63', 1, { 62: 0, 63: 1 }],
  ['none where there is only one', once, { 62: 1 }, '62', 0, { 62: 0 }],
])('%s', ([, group, chosen, id, quantity, expected]) => {
  expect(changeOption({ ...extras, ...group }, chosen, id, quantity)).toEqual(expected)
})

test('what has to be there is, and what has to be chosen is named', () => {
  const sauce = fakeShopGroup({
    groupName: 'Sauce',
    isRequired: true,
    options: [fakeShopOption({ id: '7' })],
  })
  const bread = fakeShopGroup({ options: [fakeShopOption({ id: '8', minQty: 2 })] })
  const menuItem = fakeShopItem({ modifiers: [sauce, bread] })
  // Option 9 belongs to no group and is dropped; 8 is added with its minimum of 2. Sauce has no
  // minimum, so it stays out and is reported as missing instead.
  expect(renewOptions(menuItem, { 9: 1 })).toEqual({ 8: 2 })
  expect(getMissingGroups(menuItem, { 8: 2 })).toEqual(['Sauce'])
  expect(getMissingGroups(menuItem, { 7: 1 })).toEqual([])
})

test('a line is known by its dish and its choice, and tells both', () => {
  // The dish id has single & and = in it, so only the double && may separate it from the options.
  const dish = 'Food|1&2=3|canteen|2023-02-10|lunch'
  const id = calculateCartItemId(dish, { 63: 1, 62: 2, 9: 0 })
  expect(id).toBe(`${dish}&&62=2&63=1`)
  expect(getMenuItemIdFromCartItemId(id)).toBe(dish)
  expect(getOptionsFromCartItemId(id)).toEqual({ 62: 2, 63: 1 })
  // A trailing part without = is no option and is ignored.
  expect(getOptionsFromCartItemId(`${id}&2`)).toEqual({ 62: 2, 63: 1 })
  expect(getOptionsFromCartItemId(dish)).toEqual({})
  expect(calculateCartItemId(dish)).toBe(dish)
  // An emptied choice keeps its && and so differs from a dish without any choice.
  expect(calculateCartItemId(dish, { 62: 0 })).toBe(`${dish}&&`)
})

test('options count in the price and in what a dish contains', () => {
  const menuItem = fakeShopItem({
    modifiers: [extras],
    nutritionFacts: [
      { key: 'calories', value: '850' },
      { key: 'fat', value: '12.5g' },
    ],
  })
  // (10 + 2 × 1.5) × 3 = 39.
  expect(getItemPrice({ menuItem, options: { 62: 2 }, qty: 3 })).toBe(39)
  // A quantity of 0 still gives the price of one.
  expect(getItemPrice({ menuItem, options: {}, qty: 0 })).toBe(10)
  // Calories are 850 + 2 × 100, fat is 12.5 + 2 × 0.2.
  expect(sumNutrition(menuItem, { 62: 2 })).toEqual([
    { key: 'calories', value: '1050' },
    { key: 'fat', value: '12.9g' },
  ])
})

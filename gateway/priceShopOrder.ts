/*
 * Prices an order of the shop by what its menu offers today and on the next ten days. Each line is
 * matched by item and unit, its options by modifier and key, and the prices come from the menu
 * rather than from the line. The result has the total with the tax contained in it. One line that
 * can't be had leaves the whole order without a price.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { getOffering } from './kitchen/getOffering.ts'
import type { Fields, Shape } from './shape.ts'
import type { World } from './world.ts'

/** A line of an order of the shop, as the app sends it. */
export const shopOrderLine = {
  itemId: String,
  uOMId: Number,
  quantity: Number,
  modifiers: [
    {
      modifierId: Number,
      sourceSystemKey: String,
      values: [
        {
          valueId: Number,
          sourceSystemKey: String,
          quantity: Number,
          price: Number,
          selected: Boolean,
        },
      ],
    },
  ],
} satisfies Shape

export type Line = Fields<typeof shopOrderLine>

const round = (amount: number) => Math.round(amount * 100) / 100

/** All that a menu offers from today on. */
const findDishes = (world: World, facilityId: string, menuId: string) =>
  Array.from({ length: 11 }, (_, days) => formatDay(getDayAfter(days)))
    .flatMap(date => getOffering(world, facilityId, date).menus)
    .filter(({ id }) => id === menuId)
    .flatMap(({ dayparts }) => dayparts.flatMap(({ sections }) => sections))
    .flatMap(({ items }) => items)

/** What an order costs by the menu; nothing where it lacks a dish, its unit or one of its options. */
export const priceShopOrder = (world: World, facilityId: string, menuId: string, lines: Line[]) => {
  const dishes = findDishes(world, facilityId, menuId)
  const orderItems = lines.flatMap(line => {
    const dish = dishes.find(({ id, uOMId }) => id === line.itemId && uOMId === line.uOMId)
    // A quantity below 1 counts as a line that can't be had, and so refuses the order.
    if (!dish || line.quantity < 1) return []
    // The key joins the modifier with the option, since the same option key could occur under two
    // modifiers.
    const offered = dish.modifiers.flatMap(({ modifierId, values }) =>
      values.map(value => ({ ...value, key: `${modifierId} ${value.sourceSystemKey}` })),
    )
    const chosen = line.modifiers.flatMap(({ modifierId, values }) =>
      values.map(({ sourceSystemKey, quantity }) => ({
        key: `${modifierId} ${sourceSystemKey}`,
        quantity,
      })),
    )
    const extras = chosen.map(({ key, quantity }) => {
      const value = offered.find(other => other.key === key)
      // An option that is not offered makes the sum `NaN`, and the check below drops the line. A
      // zero would give the option away for free.
      return value ? value.price * quantity : Number.NaN
    })
    const price = round(extras.reduce((sum, extra) => sum + extra, Number(dish.price)))
    const options = chosen.map(
      ({ key, quantity }) => `${quantity} x ${offered.find(other => other.key === key)?.name}`,
    )
    // `price` is for one unit with its options; the total multiplies it by the quantity.
    return Number.isNaN(price) ? [] : [{ name: dish.name, quantity: line.quantity, price, options }]
  })
  if (orderItems.length < lines.length) return
  const total = round(orderItems.reduce((sum, { price, quantity }) => sum + price * quantity, 0))
  // Prices contain 10 % tax, so a total of 11.00 splits into 10.00 and 1.00. The tax is the
  // difference, not a rounded share of its own, so that both parts add up to the total: 9.99 gives
  // 9.08 and 0.91.
  const net = round(total / 1.1)
  const tax = round(total - net)
  return {
    orderItems,
    total,
    tax,
    taxArray: [{ label: 'VAT 10 %', applicableOn: net, amount: tax }],
  }
}

/*
 * Prices an order of the food pages from the menu and ignores the prices that the app sends. The
 * menu is created anew from its id, each line is matched with a dish and a portion, and the chosen
 * options are added to the price of one unit. The promotion is then taken off the subtotal unit by
 * unit. If a single line finds no match, there is no price for the whole order.
 */
import { parse } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { getMenuItems } from '@/modules/Order/helpers/getMenuItems'
import { createMenus, getMenuDay } from '@/modules/Order/mockResponse/createMenus'
import { OrderMenu } from '@/modules/Order/types/OrderMenu'
import type { ProductPortion } from '@/modules/Order/types/ProductPortion'
import type { Fields, Shape } from './shape.ts'

/** A line of an order, as the app sends it. */
export const orderLine = {
  cartmenuItemId: String,
  menuItemId: Number,
  foodItemId: Number,
  quantity: Number,
  uomId: Number,
  name: String,
  'modifiers?': [
    {
      modifierId: Number,
      values: [
        {
          valueId: Number,
          quantity: Number,
          'price?': Number,
          'firstFree?': Number,
          isFirstSelected: Boolean,
        },
      ],
      'firstFree?': Number,
      'displayText?': String,
    },
  ],
} satisfies Shape

type Line = Fields<typeof orderLine>
type LineModifier = NonNullable<Line['modifiers']>[number]

/** Lemonade is cheaper this month. */
const promotion = { name: 'Cool down', dish: 'Ginger lemonade', discount: 0.6 }

/**
 * Rounds to cents, which removes the noise of binary fractions: 0.1 + 0.2 gives 0.3.
 */
const sum = (amounts: number[]) =>
  Math.round(amounts.reduce((total, amount) => total + amount, 0) * 100) / 100

/**
 * The id of the menu also tells its day, so no date has to be passed. An unknown menu has no
 * dishes, which leaves every line without a match.
 */
const findDishes = (siteId: string, menuId: number) => {
  const menus = parse(listOf(OrderMenu), createMenus(siteId, getMenuDay(menuId)))
  const menu = menus.find(({ id }) => id === menuId)
  return menu ? getMenuItems(menu) : []
}

const priceOption = ({ modifiers }: ProductPortion, { modifierId, values }: LineModifier) => {
  const group = modifiers.find(({ id }) => id === modifierId)
  return sum(
    values.map(({ valueId, quantity, isFirstSelected }) => {
      const option = group?.modifierItems.find(({ id }) => id === valueId)
      // Free units count only for the group that was selected first. A zero on the option falls
      // through to the number of its group. With 3 units at 0.50 and 1 free, the option costs (3 -
      // 1) * 0.50 = 1.00; with fewer units than free ones it costs nothing, never less.
      const free = isFirstSelected ? option?.firstFree || group?.firstFree || 0 : 0
      return Math.max(0, quantity - free) * (option?.price ?? 0)
    }),
  )
}

/** What an order costs by the menu, whatever the app thinks; nothing where the menu lacks a dish. */
export const priceOrder = (siteId: string, menuId: number, lines: Line[]) => {
  const dishes = findDishes(siteId, menuId)
  const items = lines.flatMap(({ menuItemId, uomId, quantity, modifiers = [] }) => {
    const dish = dishes.find(item => item.menuItemId === menuItemId)
    const portion = dish?.productPortions.find(one => one.uomId === uomId)
    if (!dish || !portion) return []
    // The price of one unit, options included; the quantity comes in with the subtotal.
    const price = sum([portion.price, ...modifiers.map(chosen => priceOption(portion, chosen))])
    return {
      name: dish.name,
      imageUrl: dish.listImage,
      foodItemId: portion.foodItemId,
      price,
      quantity,
    }
  })
  // Lines without a match were dropped above, so a shorter list means that something is missing.
  if (items.length < lines.length) return
  const subtotal = sum(items.map(({ price, quantity }) => price * quantity))
  // The back end names each unit.
  const promotionalDiscountForItems = items
    .filter(({ name }) => name === promotion.dish)
    .flatMap(({ foodItemId, price, quantity }) =>
      Array(quantity).fill({
        foodItemId,
        price: sum([price, -promotion.discount]),
        discount: promotion.discount,
      }),
    )
  // Two lemonades give two entries of 0.6 each, so 1.2 comes off the subtotal.
  const promotionDiscount = sum(promotionalDiscountForItems.map(({ discount }) => discount))
  return {
    items,
    price: {
      subtotal,
      tax: 0,
      delivery: null,
      total: sum([subtotal, -promotionDiscount]),
      promotionDiscount,
      promotionName: promotionDiscount ? promotion.name : '',
      promotionalDiscountForItems,
    },
  }
}

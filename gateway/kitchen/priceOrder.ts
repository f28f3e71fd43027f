/*
 * Works out an order's price from the menu, so that prices sent by the app have no say. Each line
 * is matched to a dish and portion, its options are counted and priced, and the sums are then put
 * together with the promotion. A line that the menu can't have throws a Fault, while one that is
 * merely sold out makes the whole result undefined, so callers have to tell the two apart.
 */
import type { Menu } from '@/modules/Order/mockResponse/createMenus'
import { Fault } from '../Fault.ts'
import type { Fields, Shape } from '../shape.ts'
import { getDishes } from './getMenus.ts'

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

type Portion = ReturnType<typeof getDishes>[number]['productPortions'][number]
export type Line = Fields<typeof orderLine>
type LineModifier = NonNullable<Line['modifiers']>[number]

/** Lemonade is cheaper this month. */
const promotion = { name: 'Cool down', dish: 'Ginger lemonade', discount: 0.6 }

/**
 * Rounds to cents, since 0.1 + 0.2 would otherwise give 0.30000000000000004.
 */
const sum = (amounts: number[]) =>
  Math.round(amounts.reduce((total, amount) => total + amount, 0) * 100) / 100

/**
 * Goes through the menu's groups, not those of the line: a required group that the app left out
 * counts 0 and is refused. A max of 0 sets no upper limit.
 */
const checkOptions = (portion: Portion, modifiers: LineModifier[]) => {
  for (const { id, name, min, max } of portion.modifiers) {
    const values = modifiers.find(({ modifierId }) => modifierId === id)?.values ?? []
    const count = values.reduce((total, { quantity }) => total + quantity, 0)
    if (count < min || (max > 0 && count > max)) throw new Fault(`${count} of "${name}"`)
  }
}

/**
 * An option that is no longer in the menu's group makes this false, which priceOrder reports as
 * sold out, not as a fault.
 */
const hasOptions = ({ modifiers: groups }: Portion, modifiers: LineModifier[]) =>
  modifiers.every(({ modifierId, values }) => {
    const offered = groups.find(({ id }) => id === modifierId)?.modifierItems ?? []
    return values.every(({ valueId }) => offered.some(({ id }) => id === valueId))
  })

const priceOption = ({ modifiers }: Portion, { modifierId, values }: LineModifier) => {
  const group = modifiers.find(({ id }) => id === modifierId)
  return sum(
    values.map(({ valueId, quantity, isFirstSelected }) => {
      const option = group?.modifierItems.find(({ id }) => id === valueId)
      // An option's own free amount goes before that of its group. With 1 free, 3 pieces at 0.50
      // cost (3 - 1) * 0.50 = 1.00; without isFirstSelected, all 3 are paid.
      const free = isFirstSelected ? option?.firstFree || group?.firstFree || 0 : 0
      return Math.max(0, quantity - free) * (option?.price ?? 0)
    }),
  )
}

/** What an order costs by the menu, whatever the app thinks; nothing where something is sold out. */
export const priceOrder = (menu: Menu, lines: Line[]) => {
  const dishes = getDishes(menu)
  const items = lines.map(({ menuItemId, uomId, foodItemId, quantity, modifiers = [] }) => {
    const dish = dishes.find(item => item.menuItemId === menuItemId)
    const portion = dish?.productPortions.find(one => one.uomId === uomId)
    // A missing portion fails this comparison too, so both dish and portion exist from here on.
    if (!dish || portion?.foodItemId !== foodItemId) {
      throw new Fault(`Menu ${menu.id} has no dish ${menuItemId} of ${foodItemId} in ${uomId}`)
    }
    checkOptions(portion, modifiers)
    return {
      isSoldOut: !dish.isOrderable || !hasOptions(portion, modifiers),
      id: foodItemId,
      name: dish.name,
      description: portion.description,
      imageUrl: dish.listImage,
      foodItemId,
      price: sum([portion.price, ...modifiers.map(chosen => priceOption(portion, chosen))]),
      quantity,
    }
  })
  // This waits until all lines are mapped, so a wrong line throws even when an earlier one is sold
  // out.
  if (items.some(({ isSoldOut }) => isSoldOut)) return
  // Item prices are those before the promotion. Two lemonades at 3.50 give a subtotal of 7.00, two
  // entries at 2.90, a promotionDiscount of 1.20 and a total of 5.80.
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
  const promotionDiscount = sum(promotionalDiscountForItems.map(({ discount }) => discount))
  return {
    items,
    price: {
      subtotal,
      tax: 0,
      discount: 0,
      gst: 0,
      rewardPoints: 0,
      delivery: null,
      taxArray: null,
      total: sum([subtotal, -promotionDiscount]),
      promotionDiscount,
      promotionName: promotionDiscount ? promotion.name : '',
      promotionalDiscountForItems,
    },
  }
}

import type { OrderCartItem } from '../../types/OrderCart'
import type { OrderMenu } from '../../types/OrderMenu'
import { getMenuItems } from '../getMenuItems'
import { getSelectedQuantity } from '../getSelectedQuantity'

/** Whether the menu has changed since, so that a dish can't be had any more as it was chosen. */
export const hasLostOption = (
  { menuItemId, uomId, modifiers = [] }: OrderCartItem,
  menu: OrderMenu,
) => {
  const dish = getMenuItems(menu).find(item => item.menuItemId === menuItemId)
  const portion = dish?.productPortions.find(other => other.uomId === uomId)
  if (!portion) return false
  const offered = new Map(portion.modifiers.map(group => [group.id, group.modifierItems]))
  const isGone = modifiers.some(({ modifierId, values }) =>
    values.some(
      ({ valueId, quantity }) =>
        quantity > 0 && !offered.get(modifierId)?.some(({ id }) => id === valueId),
    ),
  )
  return (
    isGone || portion.modifiers.some(group => getSelectedQuantity(group, modifiers) < group.min)
  )
}

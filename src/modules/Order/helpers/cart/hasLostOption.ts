import type { OrderCartItem } from '../../types/OrderCart'
import type { OrderMenu } from '../../types/OrderMenu'
import { getMenuItems } from '../getMenuItems'
import { getOfferedModifiers } from '../getOfferedModifiers'
import { getSelectedQuantity } from '../getSelectedQuantity'

/** Whether a dish can't be had any more as it was chosen, because the menu has changed since. */
export const hasLostOption = (
  { menuItemId, uomId, modifiers = [] }: OrderCartItem,
  menu: OrderMenu,
) => {
  const dish = getMenuItems(menu).find(item => item.menuItemId === menuItemId)
  const groups = dish?.productPortions.find(other => other.uomId === uomId)?.modifiers
  if (!groups) return false
  const count = (of: typeof modifiers) => of.flatMap(({ values }) => values).length
  const offered = getOfferedModifiers(groups, modifiers)
  return (
    count(offered) < count(modifiers) ||
    groups.some(group => getSelectedQuantity(group, offered) < group.min)
  )
}

import type { ShopCartItem } from '../types/ShopCart'

/** What a line costs with its options; without a quantity, one of it. */
export const getItemPrice = ({
  menuItem,
  options,
  qty,
}: Pick<ShopCartItem, 'menuItem' | 'options'> & { qty?: number }) => {
  const extras = menuItem.modifiers
    .flatMap(group => group.options)
    .reduce((sum, { id, price }) => sum + price * (options[id] ?? 0), 0)
  return (menuItem.consumerPrice + extras) * (qty || 1)
}

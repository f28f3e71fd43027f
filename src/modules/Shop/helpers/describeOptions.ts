import type { ShopCartItem } from '../types/ShopCart'

/** Such as "Onion x2, Tomato x1". */
export const describeOptions = ({ menuItem, options }: ShopCartItem) =>
  menuItem.modifiers
    .flatMap(group => group.options)
    .filter(({ id }) => options[id])
    .toSorted((a, b) => Number(a.id) - Number(b.id))
    .map(({ id, name }) => `${name} x${options[id]}`)
    .join(', ')

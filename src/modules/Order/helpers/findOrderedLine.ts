import type { OrderCartItem } from '../types/OrderCart'
import type { PlacedOrder } from '../types/PlacedOrder'

/** The back end doesn't say in which size a dish was ordered; what was sent from this device does. */
export const findOrderedLine = (
  { name, price = 0 }: PlacedOrder['orderItems'][number],
  sent: OrderCartItem[],
) => {
  const [line, ...others] = sent.filter(
    other => other.name === name && Math.abs(other.price - price) < 0.005,
  )
  // A small one with options may cost as much as a large one.
  const isClear = others.every(
    ({ portion, portionSize }) => portion === line?.portion && portionSize === line.portionSize,
  )
  return isClear ? line : undefined
}

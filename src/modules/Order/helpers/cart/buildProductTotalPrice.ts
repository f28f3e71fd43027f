import type { ChosenModifier } from '../../types/DishChoice'

/**
 * What a portion costs with its options. Free are the first units of the option that
 * was chosen first in its group: as many as it says itself, else as many as the group says.
 */
export const buildProductTotalPrice = (portionPrice: number, chosen: ChosenModifier[] = []) =>
  chosen
    .flatMap(({ values, firstFree: ofGroup = 0 }) =>
      values.map(({ price = 0, quantity, firstFree, isFirstSelected }) => {
        const free = isFirstSelected ? firstFree || ofGroup : 0
        return price * Math.max(0, quantity - free)
      }),
    )
    .reduce((sum, price) => sum + price, portionPrice)

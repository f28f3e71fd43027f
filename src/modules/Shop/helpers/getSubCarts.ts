/*
 * Splits a cart into parts, one for each menu and day, which is also how isSameOrder tells orders
 * apart. getContent reduces a part to what two versions of it are compared by.
 */
import type { ShopCart, SubCart, SubCartAddress } from '../types/ShopCart'
import type { DraftContent } from '../types/ShopDraftOrder'

export const isSameOrder = (a: SubCartAddress, b: SubCartAddress) =>
  a.menuId === b.menuId && a.strDate === b.strDate

export const getSubCarts = ({ items, pickupInfo }: ShopCart): SubCart[] => {
  const subCarts: SubCart[] = []
  for (const item of items) {
    const { menuId, strDate } = item.menuItem
    const known = subCarts.find(subCart => isSameOrder(subCart, item.menuItem))
    if (known) known.items.push(item)
    else {
      // A part begins with its first line, so none is ever empty.
      const pickup = pickupInfo.find(choice => isSameOrder(choice, item.menuItem))
      subCarts.push({ menuId, strDate, items: [item], pickup })
    }
  }
  return subCarts
}

/** What a draft of it has to be made of. */
export const getContent = ({ items, pickup }: SubCart): DraftContent => ({
  items: items.map(({ id, qty }) => ({ id, qty })),
  pickup: { spot: pickup?.spot, time: pickup?.time, slotId: pickup?.slotId },
})

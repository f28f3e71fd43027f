/*
 * Turns a part of the cart and the user's data into the body of a draft order. The lines that have
 * a quantity go through toOrderLine, which has getModifiers list the chosen options group by
 * group.
 */
import type { RootState } from '@/helpers/store/types'
import type { OrderDraftRequest } from '../types/OrderDraftRequest'
import type { ShopCartItem, SubCart } from '../types/ShopCart'

type OrderLine = OrderDraftRequest['orderList'][number]

const getModifiers = ({ menuItem, options }: ShopCartItem) =>
  menuItem.modifiers.flatMap(({ id: modifierId, sourceSystemKey, options: offered }) => {
    // Options with quantity 0 or no entry drop out. The rest are sorted as numbers, so 9 comes
    // before 10, which a sort as text would turn round.
    const values = offered
      .filter(({ id }) => options[id])
      .toSorted((a, b) => Number(a.id) - Number(b.id))
      .map(({ id, sourceSystemKey, price }) => ({
        valueId: Number(id),
        sourceSystemKey,
        quantity: options[id] ?? 0,
        price,
        selected: true as const,
      }))
    // The empty array makes flatMap leave out a group of which nothing was chosen.
    return values.length > 0 ? [{ modifierId, sourceSystemKey, values }] : []
  })

const toOrderLine = (item: ShopCartItem): OrderLine => ({
  itemId: item.menuItem.menuItemId,
  uOMId: item.menuItem.uOMId,
  quantity: item.qty,
  modifiers: getModifiers(item),
})

interface DraftOptions
  extends Pick<
    OrderDraftRequest,
    'submissionTrackingId' | 'orderId' | 'isCheckoutCall' | 'paymentOnPickup'
  > {
  user: RootState['Core']['user']
}

/** Describes an order to the back end. Lines that were set to 0 are none. */
export const createDraftRequest = (
  subCart: SubCart,
  { user, ...options }: DraftOptions,
): OrderDraftRequest => {
  // There has to be at least one line, as the facility is read from the first, even where its
  // quantity is 0. Without a slot id no pickup time is sent either.
  const { menuId, strDate, items, pickup } = subCart
  const { contactId, mobile: phoneNumber, firstName, lastName, email } = user
  const slotId = pickup?.slotId
  return {
    ...options,
    contact: { contactId, phoneNumber, firstName, lastName, email },
    menuId,
    facilityId: items[0].menuItem.facilityId,
    pickupSpot: pickup?.spot,
    timeslotId: slotId,
    pickupDateTime: slotId && `${strDate}T${pickup?.time}`,
    orderList: items.filter(({ qty }) => qty > 0).map(toOrderLine),
    subCart,
  }
}

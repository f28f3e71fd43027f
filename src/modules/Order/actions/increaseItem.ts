/*
 * Adds one portion of a dish to the cart in one of three ways: a line that matches gets a higher
 * quantity, an existing cart gets a new line, and without a cart a new one is made around that
 * line. The state is read once, and each way ends in a single dispatch at most.
 */
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { describeChoice } from '../helpers/cart/describeChoice'
import { findLines } from '../helpers/cart/findLines'
import { getDefaultPortion } from '../helpers/getDefaultPortion'
import { getUsualChoice } from '../helpers/getUsualChoice'
import type { DishChoice } from '../types/DishChoice'
import type { OrderMenu } from '../types/OrderMenu'
import type { OrderMenuItem } from '../types/OrderMenuItem'
import { addItemToCart, increaseCartItemQuantity, initializeCard } from './cartActions'

interface Addition {
  menu: OrderMenu
  menuItem: OrderMenuItem
  /** Without one, the dish comes as usual. */
  choice?: DishChoice
}

/** Puts one more of a dish into the cart, which begins with its first line. */
export const increaseItem =
  ({ menu, menuItem, choice }: Addition) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const { Core, Order } = getState()
    const { menuItemId, name, listImage, mealName } = menuItem
    // If several lines match, the first one is raised. With 2 of the dish in it, the line goes to
    // 3 and no second line appears.
    const [known] = findLines(Order?.cart?.menuPortionItems ?? [], menuItemId, choice)
    if (known) return void dispatch(increaseCartItemQuantity(known.id))

    const portion = getDefaultPortion(menuItem)
    // A given choice goes first, and the usual one of the default portion fills in. Without
    // either, `wanted` is undefined.
    const wanted = choice ?? (portion && getUsualChoice(portion))
    const described = wanted && describeChoice(menuItem, wanted)
    // A dish whose choice can't be described is not added, and the caller isn't told, since
    // nothing is returned.
    if (!described) return
    const line = {
      id: crypto.randomUUID(),
      menuItemId,
      name,
      img: listImage,
      quantity: 1,
      ...described,
    }
    // The site, menu and date of an existing cart are not touched here; `menu` serves only to
    // begin a new one.
    if (Order?.cart) return void dispatch(addItemToCart(line))
    dispatch(
      initializeCard({
        siteId: Core.context.site?.id ?? '',
        currency: Core.context.site?.currency?.isoCode,
        facilityId: menu.facilityId,
        menuId: menu.id,
        date: menu.date,
        moment: mealName,
        submissionTrackingId: crypto.randomUUID(),
        menuPortionItems: [line],
      }),
    )
  }

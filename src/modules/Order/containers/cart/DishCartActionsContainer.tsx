/*
 * Puts the cart buttons on the page of a dish. It finds the lines that fit, either the one being
 * edited or those with the same dish and choice, and shows their quantity and the price of the
 * dish as chosen. Adding and removing go through useCartControl, whose alert is rendered beside
 * the buttons.
 */
import { useSelector } from 'react-redux'
import { getPrice } from '@/helpers/prices/getPrice'
import type { RootState } from '@/helpers/store/types'
import { DishCartActions } from '../../components/MenuCartActions/DishCartActions'
import { buildProductTotalPrice } from '../../helpers/cart/buildProductTotalPrice'
import { findLines } from '../../helpers/cart/findLines'
import { getMenuItemQuantity } from '../../helpers/cart/getMenuItemQuantity'
import { isCartOfMenu } from '../../helpers/cart/isCartOfMenu'
import type { DishChoice } from '../../types/DishChoice'
import type { OrderMenu } from '../../types/OrderMenu'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import type { ProductPortion } from '../../types/ProductPortion'
import { useCartControl } from './useCartControl'

interface DishCartActionsContainerProps {
  menu: OrderMenu
  menuItem: OrderMenuItem
  portion: ProductPortion
  choice: DishChoice
  /** Of the line that is edited, if any. */
  lineId?: string
  /** Says whether all is chosen that has to be, and shows what is not. */
  validate: () => boolean
  languageCode: string
  currency?: string
}

/** The cart on the page of a dish, which comes as it was chosen there. */
export const DishCartActionsContainer = ({
  menu,
  menuItem,
  portion,
  choice,
  lineId,
  validate,
  languageCode,
  currency,
}: DishCartActionsContainerProps) => {
  const { isLocked, add, increase, remove, alert } = useCartControl(menu)
  const cart = useSelector(({ Order }: RootState) => Order?.cart)
  // A cart of another menu counts as empty here, so its lines neither add to the quantity nor get
  // changed.
  const ofMenu = cart && isCartOfMenu(cart, menu) ? cart.menuPortionItems : []
  const lines = lineId
    ? ofMenu.filter(({ id }) => id === lineId)
    : findLines(ofMenu, menuItem.menuItemId, choice)
  // Several lines may match: the quantity counts all of them, while adding and removing act on the
  // first.
  const [line] = lines
  // In a scan-and-go menu a dish that is not in the cart yet gets no buttons at all.
  if (menu.isScanAndGo && !line) return null
  // A line that exists is increased without validation. A new one is added only if validate()
  // returns true. The price covers one portion with its modifiers, whatever the quantity.
  return (
    <>
      <DishCartActions
        name={menuItem.name}
        price={getPrice(
          buildProductTotalPrice(portion.price, choice.modifiers),
          languageCode,
          currency,
        )}
        quantity={getMenuItemQuantity(lines)}
        add={() => (line ? increase(line.id) : validate() && add(menuItem, choice))}
        remove={() => line && remove(line.id)}
        validate={validate}
        isLocked={isLocked}
      />
      {alert}
    </>
  )
}

import { useSelector } from 'react-redux'
import { getPrice } from '@/helpers/prices/getPrice'
import type { RootState } from '@/helpers/store/types'
import { DishCartActions } from '../../components/MenuCartActions/DishCartActions'
import { buildProductTotalPrice } from '../../helpers/cart/buildProductTotalPrice'
import { getCartMenuItems } from '../../helpers/cart/getCartMenuItems'
import { getMenuItemQuantity } from '../../helpers/cart/getMenuItemQuantity'
import { isCartOfMenu } from '../../helpers/cart/isCartOfMenu'
import { isCustomizable } from '../../helpers/cart/isCustomizable'
import type { DishChoice } from '../../types/DishChoice'
import type { OrderMenu } from '../../types/OrderMenu'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import { useCartControl } from './useCartControl'

interface DishCartActionsContainerProps {
  menu: OrderMenu
  menuItem: OrderMenuItem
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
  choice,
  lineId,
  validate,
  languageCode,
  currency,
}: DishCartActionsContainerProps) => {
  const { add, increase, remove, alert } = useCartControl(menu)
  const cart = useSelector(({ Order }: RootState) => Order?.cart)
  const ownChoice = isCustomizable(menuItem) ? choice : undefined
  const lines =
    cart && isCartOfMenu(cart, menu)
      ? getCartMenuItems(cart.menuPortionItems, {
          menuItemId: menuItem.menuItemId,
          lineId,
          choice: ownChoice,
        })
      : []
  const [line] = lines
  if (menu.isScanAndGo && !line) return null
  return (
    <>
      <DishCartActions
        name={menuItem.name}
        price={getPrice(buildProductTotalPrice(choice), languageCode, currency)}
        quantity={getMenuItemQuantity(lines)}
        add={() => (line ? increase(line.id) : validate() && add(menuItem, ownChoice))}
        remove={() => line && remove(line.id)}
        validate={validate}
      />
      {alert}
    </>
  )
}

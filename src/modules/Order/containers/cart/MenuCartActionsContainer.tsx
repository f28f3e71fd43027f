/*
 * Puts the cart buttons on a dish in a list, where one dish may stand in several lines with
 * different choices. The quantity is the sum over those lines. A press adds or removes directly
 * where the case is clear, and otherwise asks or opens the page of the dish, all by way of
 * useCartControl.
 */
import { useSelector, useStore } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { MenuCartActions } from '../../components/MenuCartActions/MenuCartActions'
import { ScanButton } from '../../components/MenuCartActions/ScanButton'
import { findLines } from '../../helpers/cart/findLines'
import { getMenuItemQuantity } from '../../helpers/cart/getMenuItemQuantity'
import { isCartOfMenu } from '../../helpers/cart/isCartOfMenu'
import { isCustomizable } from '../../helpers/cart/isCustomizable'
import { getMenuItems } from '../../helpers/getMenuItems'
import { CartQuestion } from '../../types/CartQuestion'
import type { OrderMenu } from '../../types/OrderMenu'
import { useCartControl } from './useCartControl'

interface MenuCartActionsContainerProps {
  menu: OrderMenu
  menuItemId: number
  name: string
  /** What lies on a shelf gets into the cart by its code. */
  openScanner?: () => void
}

/**
 * May return a new array at each call, so the selector below reduces it to a number; returning the
 * array itself would render at every change of the store.
 */
const getLines = ({ Order }: RootState, menu: OrderMenu, menuItemId: number) =>
  Order?.cart && isCartOfMenu(Order.cart, menu)
    ? findLines(Order.cart.menuPortionItems, menuItemId)
    : []

/** The cart in the corner of a dish in a list. How a dish is wanted is chosen on its own page. */
export const MenuCartActionsContainer = ({
  menu,
  menuItemId,
  name,
  openScanner,
}: MenuCartActionsContainerProps) => {
  const { getState } = useStore<RootState>()
  const { isLocked, fits, ask, openDish, add, remove, alert } = useCartControl(menu)
  const quantity = useSelector((state: RootState) =>
    getMenuItemQuantity(getLines(state, menu, menuItemId)),
  )
  const getMenuItem = () => getMenuItems(menu).find(item => item.menuItemId === menuItemId)

  // A plain dish is added at once. A customizable one must first pass fits; then a quantity of 0
  // opens its page, while 2, for example, asks whether to change or add.
  const addDish = () => {
    const menuItem = getMenuItem()
    if (!menuItem) return
    if (!isCustomizable(menuItem)) return add(menuItem)
    if (!fits(menuItem)) return
    if (quantity > 0) ask(CartQuestion.CHANGE_OR_ADD, menuItem)
    else openDish(menuItem)
  }
  // Reads the lines from the store at the press, not from the last render. A customizable dish in
  // two or more lines leaves open which is meant, so it asks; otherwise the first line is taken,
  // and with no line nothing happens.
  const removeDish = () => {
    const menuItem = getMenuItem()
    const [line, ...others] = getLines(getState(), menu, menuItemId)
    if (menuItem && others.length > 0 && isCustomizable(menuItem)) {
      return ask(CartQuestion.CHANGE, menuItem)
    }
    if (line) remove(line.id)
  }

  // With nothing in the cart, a scan-and-go dish shows the scan button, or nothing if there is no
  // scanner to open.
  if (menu.isScanAndGo && quantity === 0)
    return openScanner && <ScanButton {...{ name, openScanner }} />
  return (
    <>
      <MenuCartActions
        name={name}
        quantity={quantity}
        add={addDish}
        remove={removeDish}
        isLocked={isLocked}
        isWide
      />
      {alert}
    </>
  )
}

/*
 * Chooses what plus and minus do for a dish, depending on whether it stands for one cart line or
 * for the dish as a whole. Changes leave through the change callback as cart actions; where a
 * press can't tell which version is meant, it opens a popup or the page of the dish instead. The
 * only state is the popup being shown.
 */
import { type ComponentProps, useState } from 'react'
import type { AlertPopup } from '@/components/molecules/Alert/AlertPopup'
import { createCustomizablePopup } from '@/components/molecules/Alert/createCustomizablePopup'
import { QtySetter } from '@/components/molecules/QtySetter/QtySetter'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { defaultValues, pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { getDisabledProductAlert } from '../../helpers/getDisabledProductAlert'
import { getProductPath } from '../../helpers/getProductPath'
import type { CartChange } from '../../types/ShopAction'
import type { ShopCartItem } from '../../types/ShopCart'
import type { ShopMenuItem } from '../../types/ShopMenu'

interface MenuItemQtySetterProps extends LangProps<'Shop', 'MenuItemQtySetter'> {
  menuItem: ShopMenuItem
  cartItem: ShopCartItem | undefined
  /** All lines of the dish. */
  cartItems: ShopCartItem[]
  /**
   * Matters only with a cartItem: it decides whether minus at a quantity of 1 removes the line or
   * sets it to 0.
   */
  shouldRemoveFromCartWhenZeroQty: boolean
  /** The dish can't join the cart. */
  disabled: boolean
  isLocked?: boolean
  change: (change: CartChange) => void
}

const { maxProductQuantity } = defaultValues

const View = ({
  menuItem,
  cartItem,
  cartItems,
  shouldRemoveFromCartWhenZeroQty,
  disabled,
  isLocked,
  change,
  label,
}: MenuItemQtySetterProps) => {
  const [userAlert, setUserAlert] = useState<AlertPopup>()
  const dismiss = () => setUserAlert(undefined)
  const openDetails = () => appHistory.push(getProductPath('menuItem', menuItem.id))

  // Sends somebody to the cart to change a version there. Only after a plus does it also offer to
  // add a new version, which opens the page of the dish.
  const warn = (canAdd: boolean) =>
    setUserAlert(
      createCustomizablePopup({
        header: label('Ref: Popup header for customizable item qty update'),
        body: label(
          canAdd
            ? 'Ref: Popup body for customizable item qty having to be changed from the cart or new version created'
            : 'Ref: Popup body for customizable item qty having to be changed from the cart',
        ),
        cancel: label('cancel'),
        changeInCart: {
          text: label('Change in cart'),
          handler: () => appHistory.push(pagePaths.Cart),
        },
        addNewVersion: canAdd
          ? { text: label('Add new version'), handler: openDetails }
          : undefined,
        dismiss,
      }),
    )

  // The order of the cases counts: a given line wins, then a dish without modifiers, then one with
  // modifiers that isn't in the cart yet, and last one that is.
  const getControl = (): Omit<ComponentProps<typeof QtySetter>, 'name'> => {
    if (cartItem) {
      const { id, qty } = cartItem
      return {
        qty,
        canIncrement: qty < maxProductQuantity,
        // The quantity is capped here as well as by canIncrement, so an action never asks for more
        // than the maximum.
        increment: () =>
          change({ type: 'CART_ITEM_CHANGE_QTY', id, qty: Math.min(qty + 1, maxProductQuantity) }),
        // From 3 this goes to 2. From 1 it removes the line, or with the flag off sets it to 0,
        // and from 0 it stays at 0.
        decrement: () =>
          qty > 1 || !shouldRemoveFromCartWhenZeroQty
            ? change({ type: 'CART_ITEM_CHANGE_QTY', id, qty: Math.max(qty - 1, 0) })
            : change({ type: 'CART_ITEM_REMOVE', id }),
      }
    }
    if (menuItem.modifiers.length === 0) {
      // There is nothing to choose, so the dish can join the cart directly with empty options.
      return { increment: () => change({ type: 'CART_ADD_ITEM', menuItem, options: {} }) }
    }
    if (cartItems.length === 0) return { increment: openDetails }
    // The lines may differ in their options, so the sum is only for show: lines of 1 and 2 read as
    // 3, and both handlers warn instead of changing a line.
    return {
      qty: cartItems.reduce((sum, { qty }) => sum + qty, 0),
      canDecrement: false,
      increment: () => warn(true),
      decrement: () => warn(false),
    }
  }

  return (
    <QtySetter
      name={menuItem.name}
      {...getControl()}
      disabled={disabled}
      isLocked={isLocked}
      disableFunc={() => setUserAlert({ ...getDisabledProductAlert(label), dismiss })}
      userAlert={userAlert}
    />
  )
}

/** Counts a dish, or one line of it, in the cart. */
export const MenuItemQtySetter = withLang(['MenuItemQtySetter'])(View)

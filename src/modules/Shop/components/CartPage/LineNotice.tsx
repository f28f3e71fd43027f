/*
 * Warns about one line of the cart that can't be ordered as it is, and offers a single way out.
 * The kind of trouble picks both the text and the action: a dish that is gone can be removed,
 * while any other trouble leads back to the product page.
 */
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { withLang } from '../../context/withLang'
import { findTrouble } from '../../helpers/findTrouble'
import { getProductPath } from '../../helpers/getProductPath'
import type { CartChange } from '../../types/ShopAction'
import type { ShopCartItem } from '../../types/ShopCart'

interface LineNoticeProps extends LangProps<'Shop', 'CartPage'> {
  item: ShopCartItem
  /**
   * Disables the button, but the warning itself stays visible.
   */
  isLocked: boolean
  change: (change: CartChange) => void
}

const View = ({ item, isLocked, change, label }: LineNoticeProps) => {
  const { id, menuItem } = item
  const trouble = findTrouble(item)
  // A line without trouble takes no room in the cart.
  if (!trouble) return null
  const action =
    trouble === 'Ref: Dish is gone'
      ? {
          children: label('remove', capitalize),
          onClick: () => change({ type: 'CART_ITEM_REMOVE', id }),
        }
      : {
          children: label('Ref: Choose again'),
          // The path carries the id of the cart line, not that of the dish, so the choice is made
          // again for this very line.
          onClick: () => appHistory.push(getProductPath('cartItem', id)),
        }
  return (
    <Notification
      look={NotificationLook.ERROR}
      title={label(trouble, { replace: { dish: menuItem.name } })}
      actions={[{ ...action, disabled: isLocked }]}
    />
  )
}

/** Says that a dish, or what was chosen with it, has left the menu, and what can be done. */
export const LineNotice = withLang(['CartPage'])(View)

/*
 * Shows the links to the notifications, the cart and the account, each under its own condition.
 * The number of notifications comes from the store; the cart comes from the module for food
 * orders, which is asked only if its service is in the store's list. `TitleBarLink` draws them all
 * and cuts counts above 99.
 */
import { shallowEqual, useSelector } from 'react-redux'
import { AccountIcon } from '@/components/atoms/Icons/AccountIcon'
import { BellIcon } from '@/components/atoms/Icons/BellIcon'
import { ShoppingCartIcon } from '@/components/atoms/Icons/ShoppingCartIcon'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { SERVICE } from '@/helpers/modules/service'
import { serviceTypes } from '@/helpers/modules/serviceTypes'
import type { RootState } from '@/helpers/store/types'
import styles from './TitleBar.module.css'
import { TitleBarLink } from './TitleBarLink'

interface TitleBarLinksProps extends LangProps {
  /**
   * The only link that a page can hide by itself; the other two depend on the store and the
   * module.
   */
  hideAccountLink?: boolean
}

/** What the module that takes the food orders says of its cart. */
const getCartInfo = ({ Core: { services } }: RootState) =>
  services.list.some(({ name }) => name === SERVICE.FOOD_ORDER)
    ? moduleManager.getApi(SERVICE.FOOD_ORDER, 'getCartButtonInfo')()
    : undefined

export const TitleBarLinks = withModuleLang()(({ hideAccountLink, label }: TitleBarLinksProps) => {
  // Selects the number and not the list, so a change that keeps the length doesn't draw the links
  // again.
  const notifications = useSelector((state: RootState) => state.Core.notifications.length)
  // The selector runs again when the store changes, and the module may answer with a new object
  // each time. `shallowEqual` compares the fields, so an equal answer draws nothing anew. A cart
  // whose `itemsCount` is 0 or missing keeps its link, without a number.
  const cart = useSelector(getCartInfo, shallowEqual)
  return (
    <div className={styles.links}>
      {notifications > 0 && (
        <TitleBarLink
          to="/notifications"
          icon={BellIcon}
          text={label('notifications', capitalize)}
          count={notifications}
        />
      )}
      {cart && (
        <TitleBarLink
          to={cart.linkTo}
          icon={ShoppingCartIcon}
          text={label('cart', capitalize)}
          count={cart.itemsCount}
          countPrefix={label('products (preceded by their number)', { end: 'colon' })}
        />
      )}
      {!hideAccountLink && (
        <TitleBarLink
          to={serviceTypes[SERVICE.MY_ACCOUNT].path}
          icon={AccountIcon}
          text={label('Account', capitalize)}
        />
      )}
    </div>
  )
})

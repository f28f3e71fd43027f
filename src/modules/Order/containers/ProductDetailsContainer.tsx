/*
 * Shows one dish of a menu, found by the facility, menu, date and dish id of the route. The menu
 * comes through useMenu and the dish is then looked up in it; until both are there, a loader or
 * the page for a missing menu takes the place. If the route also names a line of the cart, a
 * choice made on the page is merged into that line and dispatched.
 */
import { useDispatch, useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { useCurrency } from '@/helpers/core/useCurrency'
import { readSetupOptionFromList } from '@/helpers/modules/readSetupOption'
import { SERVICE } from '@/helpers/modules/service'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { getSetupOptions } from '@/modules/Core/api/getSetupOptions'
import { updateItemInCart } from '../actions/cartActions'
import { DishLoader } from '../components/ProductDetails/DishLoader'
import { ProductDetails } from '../components/ProductDetails/ProductDetails'
import { describeChoice } from '../helpers/cart/describeChoice'
import { getMenuItems } from '../helpers/getMenuItems'
import { MissingMenuContainer } from './MissingMenuContainer'
import { useMenu } from './useMenu'
import { useSelectedAllergens } from './useSelectedAllergens'

export const ProductDetailsContainer = () => {
  const { facilityId = '', date = '', cartItem, ...params } = useParams()
  const address = { facilityId, menuId: Number(params.menuId), date }
  const { menu, isAnswered } = useMenu(address, { isReadAnew: false })
  const [selectedAllergens] = useSelectedAllergens()
  const currency = useCurrency()
  const draft = useSelector(({ Order }: RootState) => Order?.draft)
  const dispatch = useDispatch<AppDispatch>()
  const line = useSelector(({ Order }: RootState) =>
    Order?.cart?.menuPortionItems.find(({ id }) => id === cartItem),
  )

  // Route parameters are strings, and the dish is compared with ===. A missing or malformed id
  // becomes NaN, which equals nothing, so it ends like a dish that is not on the menu.
  const id = Number(params.id)
  const menuItem = menu.data && getMenuItems(menu.data).find(item => item.menuItemId === id)
  if (!menu.data || !menuItem) {
    return isAnswered ? (
      <MissingMenuContainer {...address} />
    ) : (
      <DishLoader {...menu} data={menuItem} />
    )
  }

  const isOffered = (service: SERVICE, option: string) =>
    readSetupOptionFromList(option, getSetupOptions(service, 'serviceType')).isActive
  // The key joins dish and line, so going to another of either mounts the page anew and drops what
  // was chosen there. Without a line it reads like "12 undefined".
  return (
    <ProductDetails
      key={`${menuItem.menuItemId} ${cartItem}`}
      menu={menu.data}
      retryMenu={menu.hasFailed ? menu.onRetry : undefined}
      menuItem={menuItem}
      cartItem={line}
      draft={draft}
      changeLine={choice =>
        line && dispatch(updateItemInCart({ ...line, ...describeChoice(menuItem, choice) }))
      }
      currency={currency}
      selectedAllergens={selectedAllergens}
      canReview={isOffered(SERVICE.REVIEW, 'FoodFeedback')}
      canLogFood={isOffered(SERVICE.FITBIT, 'foodLog')}
    />
  )
}

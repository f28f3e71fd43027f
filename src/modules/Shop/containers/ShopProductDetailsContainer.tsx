/*
 * Finds the dish that the address names and shows its details. The id belongs to a cart line or to
 * a menu item, and the facility and day parsed from it decide which offering is loaded. The checks
 * build on each other: first whether the site still fits, then whether the dish is found, then
 * whether the facilities are loaded.
 */
import { useSelector } from 'react-redux'
import { Redirect, useParams } from 'wouter'
import { useCurrency } from '@/helpers/core/useCurrency'
import { useSiteId } from '@/helpers/core/useSiteId'
import { formatDay } from '@/helpers/dates/formatDay'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { decodePart } from '@/helpers/navigation/decodePart'
import { findSiteOf } from '@/helpers/siteItems/findSiteOf'
import type { RootState } from '@/helpers/store/types'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { PageLoader } from '../components/PageLoader/PageLoader'
import { ShopProductDetails } from '../components/ProductDetails/ShopProductDetails'
import { pagePaths } from '../config'
import {
  getMenuItemIdFromCartItemId,
  getOptionsFromCartItemId,
} from '../helpers/calculateCartItemId'
import { canJoinCart } from '../helpers/canJoinCart'
import { isSeller } from '../helpers/isSeller'
import { parseMenuItemId } from '../helpers/parseMenuItemId'
import type { FacilitiesProps } from './FacilitiesProps'
import { useCart } from './useCart'
import { useOffering } from './useOffering'

export const ShopProductDetailsContainer = ({ facilities }: FacilitiesProps) => {
  const params = useParams()
  const id = decodePart(params.id ?? '')
  const { cart, change } = useCart()
  const currency = useCurrency()

  const line = cart.items.find(item => params.class === 'cartItem' && item.id === id)
  const menuItemId = getMenuItemIdFromCartItemId(id)
  const { facilityId, strDate } = parseMenuItemId(menuItemId)
  const siteId = useSiteId()
  const offering = useOffering(facilityId, strDate)
  // The dish kept in a cart line comes first, so it can be shown even if the offering no longer
  // has it or is still loading.
  const menuItem =
    line?.menuItem ??
    offering.data?.flatMap(({ items }) => items).find(item => item.id === menuItemId)
  const isLeftBehind = useSelector(
    ({ Facilities }: RootState) => findSiteOf(facilityId, siteId, Facilities?.list) !== siteId,
  )
  // The cart is that of the new site by now, and nobody there has this dish.
  if (isLeftBehind) {
    // The products list reads this state to tell the user about the change of site.
    return <Redirect to={pagePaths.ProductsList} replace state={{ hasSiteChanged: true }} />
  }

  if (!menuItem) {
    // Only an answered offering proves that the dish is missing; until then the loader deals with
    // waiting and failure.
    return offering.isAnswered ? (
      <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
    ) : (
      <PageLoader {...offering} data={menuItem} />
    )
  }
  if (!facilities.data) return <PageLoader {...facilities} />

  const facility = facilities.data.find(other => other.id === menuItem.facilityId)
  // Days are compared as text, which needs both in one format that sorts by time. Today itself has
  // not passed.
  const hasPassed = menuItem.strDate < formatDay(new Date())
  // Without modifiers a dish has just one variant, so its line in the cart can be found by the
  // dish alone. With modifiers several lines may differ, and none is picked.
  const soleLine =
    menuItem.modifiers.length === 0
      ? cart.items.find(({ menuItem: { id }, qty }) => id === menuItem.id && qty > 0)
      : undefined
  // The key remounts the page for another dish, so no state is carried over. A facility that is
  // not in the list does not prevent ordering; one that is listed has to be a seller.
  return (
    <ShopProductDetails
      key={menuItem.id}
      menuItem={menuItem}
      cartItem={line ?? soleLine}
      optionsOfAddress={getOptionsFromCartItemId(id)}
      isEnabled={canJoinCart(cart, menuItem)}
      canOrder={menuItem.isOrderable && !hasPassed && (!facility || isSeller(facility))}
      currency={currency}
      change={change}
    />
  )
}

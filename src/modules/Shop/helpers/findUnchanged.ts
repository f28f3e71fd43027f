import equal from 'fast-deep-equal'
import type { SubCart } from '../types/ShopCart'
import { getCurrentSiteCart } from './getCurrentSiteCart'
import { getContent, getSubCarts, isSameOrder } from './getSubCarts'

/** What was shown, as it is now; nothing where it isn't what the user has agreed to any more. */
export const findUnchanged = (shown: SubCart) =>
  getSubCarts(getCurrentSiteCart()).find(
    other => isSameOrder(other, shown) && equal(getContent(other), getContent(shown)),
  )

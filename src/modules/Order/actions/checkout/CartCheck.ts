import type { CartNotice } from '../../types/CartNotice'

/** What the restaurant says of a cart. */
export interface CartCheck {
  /** Otherwise it has not said anything that can be used. */
  ok: boolean
  responseStatus?: number
  /** Why the cart can't be had as it is. */
  notice?: CartNotice
}

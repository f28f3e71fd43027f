import type { ApiResult } from '@/helpers/fetch/types'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { createSaver } from '@/helpers/turns/createSaver'
import { isCartCurrent } from '../../helpers/cart/isCartCurrent'
import { isPriced } from '../../helpers/cart/isPriced'
import { checkout } from './checkout'
import { getBasket } from './getBasket'

const save = createSaver(checkout.id, async (): Promise<ApiResult<unknown>> => {
  const { Core, Order } = store.getState()
  const cart = Order?.cart
  // Another window may have done it, or the cart may be gone.
  if (!cart || isPriced(cart, Order?.draft)) return { ok: true }
  if (!isCartCurrent(cart, Core.context.site?.id)) return { ok: true }
  const { notice, ...result } = await checkout.draft(getBasket())
  if (notice) checkout.tell(notice)
  return result
})

/** Keeps the draft of the order in step with the cart: the last state wins. */
export const saveDraft = (): AsyncAction<ApiResult<unknown>> => save

import type { ApiResult } from '@/helpers/fetch/types'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { createSaver } from '@/helpers/turns/createSaver'
import { moduleId } from '../../config'
import { isCartCurrent } from '../../helpers/cart/isCartCurrent'
import { isPriced } from '../../helpers/cart/isPriced'
import { explainRefusal } from './explainRefusal'
import { priceCart } from './priceCart'

const save = createSaver(moduleId, async (): Promise<ApiResult<unknown>> => {
  const { Core, Order } = store.getState()
  const cart = Order?.cart
  // Another window may have done it, or the cart may be gone.
  if (!cart || cart.submission || isPriced(cart, Order.draft)) return { ok: true }
  if (!isCartCurrent(cart, Core.context.site?.id)) return { ok: true }
  const result = await store.dispatch(priceCart())
  if (Math.floor((result.responseStatus ?? 0) / 100) !== 4) return result
  return (await store.dispatch(explainRefusal())) ? { ok: true } : result
})

/** Keeps the draft of the order in step with the cart: the last state wins. */
export const saveDraft = (): AsyncAction<ApiResult<unknown>> => save

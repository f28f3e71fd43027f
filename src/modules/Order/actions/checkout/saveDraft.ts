import type { ApiResult } from '@/helpers/fetch/types'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { createSaver } from '@/helpers/turns/createSaver'
import { moduleId } from '../../config'
import { isCartCurrent } from '../../helpers/cart/isCartCurrent'
import { isPriced } from '../../helpers/cart/isPriced'
import { checkMenu } from './checkMenu'
import { finishSubmission } from './finishSubmission'
import { priceCart } from './priceCart'
import { tellNotice } from './tellNotice'
import { wasOrdered } from './wasOrdered'

const save = createSaver(moduleId, async (): Promise<ApiResult<unknown>> => {
  const { Core, Order } = store.getState()
  const cart = Order?.cart
  // Another window may have done it, or the cart may be gone.
  if (!cart || cart.submission || isPriced(cart, Order.draft)) return { ok: true }
  if (!isCartCurrent(cart, Core.context.site?.id)) return { ok: true }
  const result = await store.dispatch(priceCart())
  if (Math.floor((result.responseStatus ?? 0) / 100) !== 4) return result
  // It may have been ordered after all, or something in it is sold out.
  if (await store.dispatch(wasOrdered(Order.draft))) {
    store.dispatch(finishSubmission(true))
    return { ok: true }
  }
  const { notice } = await store.dispatch(checkMenu())
  if (notice) store.dispatch(tellNotice(notice))
  return result
})

/** Keeps the draft of the order in step with the cart: the last state wins. */
export const saveDraft = (): AsyncAction<ApiResult<unknown>> => save

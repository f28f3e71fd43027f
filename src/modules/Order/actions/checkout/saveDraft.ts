import { isRefusal } from '@/helpers/fetch/isRefusal'
import type { ApiResult } from '@/helpers/fetch/types'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { createSaver } from '@/helpers/turns/createSaver'
import { moduleId } from '../../config'
import { isCartCurrent } from '../../helpers/cart/isCartCurrent'
import { isPriced } from '../../helpers/cart/isPriced'
import { tellNews } from '../../helpers/tellNews'
import { checkCart } from './checkCart'
import { draftAnew } from './draftAnew'
import { priceCart } from './priceCart'

const save = createSaver(moduleId, async (): Promise<ApiResult<unknown>> => {
  const { Core, Order } = store.getState()
  const cart = Order?.cart
  // Another window may have done it, or the cart may be gone.
  if (!cart || isPriced(cart, Order?.draft)) return { ok: true }
  if (!isCartCurrent(cart, Core.context.site?.id)) return { ok: true }
  const result = await store.dispatch(priceCart())
  if (!isRefusal(result)) return result
  const { notice } = await store.dispatch(checkCart())
  if (!notice) return store.dispatch(draftAnew())
  tellNews(notice)
  return { ok: true }
})

/** Keeps the draft of the order in step with the cart: the last state wins. */
export const saveDraft = (): AsyncAction<ApiResult<unknown>> => save

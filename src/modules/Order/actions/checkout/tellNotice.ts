import type { AppDispatch } from '@/helpers/store/types'
import { isAtCart, showNotice } from '../../helpers/tellOutcome'
import type { CartNotice } from '../../types/CartNotice'

/** Says why nothing was ordered, where the user is by then. */
export const tellNotice = (notice: CartNotice) => (dispatch: AppDispatch) => {
  if (isAtCart()) dispatch({ type: 'CART_NOTICE_CHANGED', notice })
  else showNotice(notice)
}

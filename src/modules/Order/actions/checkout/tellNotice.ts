import type { AppDispatch, RootState } from '@/helpers/store/types'
import { writeTime } from '../../helpers/cart/writeTime'
import { isAtCart, showNotice } from '../../helpers/tellOutcome'
import type { CartNotice } from '../../types/CartNotice'

/** Says why nothing was ordered, where the user is by then. */
export const tellNotice =
  (notice: CartNotice) => (dispatch: AppDispatch, getState: () => RootState) => {
    if (isAtCart()) dispatch({ type: 'CART_NOTICE_CHANGED', notice })
    else showNotice(notice, writeTime(getState().Order?.cart?.pickupInformation?.pickupTime))
  }

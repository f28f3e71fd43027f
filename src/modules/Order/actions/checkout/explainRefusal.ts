import type { AsyncAction } from '@/helpers/store/types'
import { setSubmission } from '../cartActions'
import { checkMenu } from './checkMenu'
import { checkTime } from './checkTime'
import { settleDraft } from './settleDraft'
import { tellNotice } from './tellNotice'

/**
 * Finds out why the back end refuses the cart: it may be ordered already, something in it may be sold
 * out, or its time taken. Says whether the user has been told.
 */
export const explainRefusal = (): AsyncAction<boolean> => async (dispatch, getState) => {
  if (await dispatch(settleDraft(getState().Order?.draft))) return true
  const notice = (await dispatch(checkMenu())).notice ?? (await dispatch(checkTime()))
  if (!notice) return false
  dispatch(setSubmission())
  dispatch(tellNotice(notice))
  return true
}

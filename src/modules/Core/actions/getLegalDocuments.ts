import type { AsyncAction } from '@/helpers/store/types'
import { getGeoCode } from '../helpers/getGeoCode'
import { getAcknowledgements } from './getAcknowledgements'
import { getAllLegalDocuments } from './getAllLegalDocuments'
import { getGeographies } from './getGeographies'

/** Reads which documents apply to the user, and to which of them they have agreed. */
export const getLegalDocuments = (): AsyncAction<{ ok: boolean }> => async (dispatch, getState) => {
  // The kept state may be gone, such as after an update, while the sign-in still holds.
  if (!getGeoCode(getState())) await dispatch(getGeographies())
  const answers = await Promise.all([
    dispatch(getAcknowledgements()),
    dispatch(getAllLegalDocuments({ geoCode: getGeoCode(getState()) })),
  ])
  return { ok: answers.every(({ ok }) => ok) }
}

import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { updateUserContext } from '@/modules/Core/api/updateUserContext'
import { noQrInfo } from '../config/noQrInfo'
import { toUpload } from '../helpers/toUpload'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'
import { awaitNewRequests } from './awaitNewRequests'
import { create } from './create'
import { updateQrInfo } from './updateQrInfo'

interface Submission {
  draft: ServiceRequestDraft
  /** With the category, where there is one. */
  description: string
  /** The place is to become the user's preferred one. */
  isPlaceKept: boolean
}

/** Sends what was written, and keeps for the next request what will be the same then. */
export const submitRequest =
  ({ draft, description, isPlaceKept }: Submission): AsyncAction<ApiResult<unknown>> =>
  async dispatch => {
    const {
      site: siteId,
      myLocation,
      title,
      category,
      buildingText,
      roomText,
      raisedFor,
      attachments,
    } = draft
    const result = await dispatch(
      create({
        siteId,
        locationId: myLocation?.id,
        title,
        description,
        templateId: '',
        raisedForId: raisedFor.value,
        buildingText,
        roomText: myLocation ? '' : roomText,
        images: attachments.map(toUpload),
        requestTypeId: category,
      }),
    )
    dispatch(updateQrInfo(noQrInfo))
    if (!result.ok) return result
    dispatch(awaitNewRequests())
    const mobile = draft.phoneNumber.trim() || undefined
    const preferredLocation = isPlaceKept ? myLocation : undefined
    if (mobile || preferredLocation) {
      const preferredLocationId = preferredLocation?.id
      dispatch(updateUserContext({ mobile, preferredLocationId, preferredLocation }))
    }
    return result
  }

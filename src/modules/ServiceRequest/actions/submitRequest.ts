import { runningCalls } from '@/helpers/fetch/runningCalls'
import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { saveDetails } from '@/modules/Core/api/saveDetails'
import { noQrInfo } from '../config/noQrInfo'
import { toUpload } from '../helpers/toUpload'
import { findByTitle } from '../reducers/findArrival'
import type { ServiceRequestDraft } from '../types/ServiceRequestDraft'
import { awaitNewRequests } from './awaitNewRequests'
import { create, noteSent } from './create'
import { updateQrInfo } from './updateQrInfo'

interface Submission {
  /** All pages of the request lie below it. */
  path: string
  draft: ServiceRequestDraft
  /** With the category, where there is one. */
  description: string
  /** The place is to become the user's preferred one. */
  isPlaceKept: boolean
  /** Leads on, while the pages still have what was written. */
  onEnd: (result: ApiResult<unknown>) => void
  /** The phone number that came with the request has not become the user's. */
  onNumberUnsaved: (result: ApiResult<unknown>) => void
}

const submit =
  (submission: Submission): AsyncAction<ApiResult<unknown>> =>
  async (dispatch, getState) => {
    const { path, draft, description, isPlaceKept, onEnd, onNumberUnsaved } = submission
    const { myLocation, title } = draft
    const listed = getState().ServiceRequest?.serviceRequests
    const listedBefore = listed && findByTitle(title, listed).map(({ id }) => id)
    const result = await dispatch(
      create({
        siteId: draft.site,
        locationId: myLocation?.id,
        title,
        description,
        templateId: '',
        raisedForId: draft.raisedFor.value,
        buildingText: draft.buildingText,
        roomText: myLocation ? '' : draft.roomText,
        images: draft.attachments.map(toUpload),
        requestTypeId: draft.category,
        path,
        listedBefore,
      }),
    )
    dispatch(updateQrInfo(noQrInfo))
    if (result.mayHaveArrived) dispatch(noteSent(path, { listedBefore }))
    if (result.ok || result.mayHaveArrived) dispatch(awaitNewRequests())
    onEnd(result)
    if (result.ok) dispatch({ type: 'NEW_REQUEST_SENT', path })
    else if (!result.mayHaveArrived) return result

    const mobile = draft.phoneNumber.trim() || undefined
    const { user, context } = getState().Core
    const isNumberNew = mobile !== undefined && mobile !== user.mobile
    // A place of another site is refused, and the number with it.
    const isAtSite = context.site?.id === draft.site
    const preferredLocation = isPlaceKept && isAtSite ? myLocation : undefined
    if (mobile || preferredLocation) {
      const preferredLocationId = preferredLocation?.id
      dispatch(saveDetails({ mobile, preferredLocationId, preferredLocation })).then(saved => {
        if (isNumberNew && saved && !saved.ok) onNumberUnsaved(saved)
      })
    }
    return result
  }

/**
 * Sends what was written, and keeps for the next request what will be the same then. `useRunning`
 * has it until the pages know what became of it.
 */
export const submitRequest =
  (submission: Submission): AsyncAction<ApiResult<unknown>> =>
  (...store) =>
    runningCalls.follow(submitRequest, submission, submit(submission)(...store))

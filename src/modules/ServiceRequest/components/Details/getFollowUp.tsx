/*
 * Decides which button, if any, belongs at the bottom of a request's details. The displayed status
 * picks between commenting and feedback, the configuration can switch off either, and the button
 * leads to the matching page with the request's id in its path.
 */
import { Button } from '@/components/atoms/Button/Button'
import type { Label } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../../config'
import { getDetailsSectionsConfiguration } from '../../config/getDetailsSectionsConfiguration'
import { SERVICE_REQUEST_STATUS } from '../../config/statusMap'
import { getDisplayStatus } from '../../helpers/getDisplayStatus'
import { isLocal } from '../../helpers/isLocal'
import type { ServiceRequestItem } from '../../types/ServiceRequestItem'

/** What the user can do about a request now: say more, or how it went. */
export const getFollowUp = (
  request: ServiceRequestItem,
  label: Label<'Feedback was submitted' | 'Feedback' | 'Update us'>,
) => {
  const { updateUs, feedback } = getDetailsSectionsConfiguration()
  // Returns a handler, so nothing is opened while rendering; the path is filled in on the click.
  const open = (path: typeof pagePaths.Feedback | typeof pagePaths.Comment) => () =>
    appHistory.push(fillPath(path, { id: request.id }))

  // Commenting ends when a request is closed, and feedback begins only then. A local request can't
  // be commented on yet.
  if (getDisplayStatus(request) !== SERVICE_REQUEST_STATUS.CLOSED) {
    if (!updateUs || isLocal(request)) return
    return <Button onClick={open(pagePaths.Comment)}>{label('Update us')}</Button>
  }
  if (!feedback) return
  // Feedback is given once: afterwards the button stays as a disabled note that it was submitted.
  return request.isFeedbackSubmitted ? (
    <Button disabled>{label('Feedback was submitted')}</Button>
  ) : (
    <Button onClick={open(pagePaths.Feedback)}>{label('Feedback')}</Button>
  )
}

/*
 * Turns the result of logging a dish into a toast: success, failure, or a failure after which the
 * dish may be in the log all the same.
 */
import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { ApiResult } from '@/helpers/fetch/types'
import type { Label, SharedKey, TextKey } from '@/helpers/languages/types'

const options = { autoClose: 5000, closeOnClick: true, pauseOnHover: true, draggable: true }

/** Reaches the user wherever they have gone meanwhile. */
export const tellResult = (
  { ok, mayHaveArrived }: ApiResult<unknown>,
  label: Label<TextKey<'Fitbit', 'FitbitModal'> | SharedKey>,
) => {
  // Checked first, so mayHaveArrived counts only without ok.
  if (ok) {
    return showToast('success', label('Ref: Notification success'), CheckCircleFilledIcon, options)
  }
  // A missing mayHaveArrived reads as a plain error.
  const message = label(mayHaveArrived ? 'Ref: May have arrived' : 'Ref: Notification error')
  return showToast('error', message, ErrorFilledIcon, options)
}

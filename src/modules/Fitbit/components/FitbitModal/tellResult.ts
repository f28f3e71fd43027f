import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { Label, TextKey } from '@/helpers/languages/types'

const options = { autoClose: 5000, closeOnClick: true, pauseOnHover: true, draggable: true }

/** Reaches the user wherever they have gone meanwhile. */
export const tellResult = (hasWorked: boolean, label: Label<TextKey<'Fitbit', 'FitbitModal'>>) =>
  hasWorked
    ? showToast('success', label('Ref: Notification success'), CheckCircleFilledIcon, options)
    : showToast('error', label('Ref: Notification error'), ErrorFilledIcon, options)

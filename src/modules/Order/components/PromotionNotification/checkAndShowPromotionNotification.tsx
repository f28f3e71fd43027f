import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { WarningIcon } from '@/components/atoms/Icons/WarningIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import { PromotionNotification, PromotionNotificationType } from './PromotionNotification'

/** Says that a promotion has come or gone; that it has grown is seen in the price. */
export const checkAndShowPromotionNotification = (current = 0, next = 0) => {
  if (next > 0 && current === 0) {
    const text = <PromotionNotification type={PromotionNotificationType.Added} />
    showToast('success', text, CheckCircleFilledIcon)
  }
  if (next === 0 && current > 0) {
    const text = <PromotionNotification type={PromotionNotificationType.Removed} />
    showToast('error', text, WarningIcon)
  }
}

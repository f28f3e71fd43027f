/*
 * Compares two promotion amounts and shows a toast when the promotion starts or ends. The toast's
 * content is a small component that gets its labels through withLang and picks its texts by type.
 */
import { CheckCircleFilledIcon } from '@/components/atoms/Icons/CheckCircleFilledIcon'
import { WarningIcon } from '@/components/atoms/Icons/WarningIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../context/withLang'

const PromotionNotificationType = { Added: 0, Removed: 1 } as const
type PromotionNotificationType =
  (typeof PromotionNotificationType)[keyof typeof PromotionNotificationType]

const { Added, Removed } = PromotionNotificationType

/**
 * Title first, then description: the component takes them apart by position.
 */
const texts = {
  [Added]: ['Ref: Promotion applied title', 'Ref: Promotion applied description'],
  [Removed]: ['Ref: Promotion deleted title', 'Ref: Promotion deleted description'],
} as const

const PromotionNotification = withLang(['PromotionNotification'])(
  ({
    type,
    label,
  }: { type: PromotionNotificationType } & LangProps<'Order', 'PromotionNotification'>) => {
    const [title, description] = texts[type]
    return (
      <>
        {label(title)}
        <br />
        {label(description)}
      </>
    )
  },
)

/** Says that a promotion has come or gone; that it has grown is seen in the price. */
export const checkAndShowPromotionNotification = (current = 0, next = 0) => {
  // From 0 to 3 counts as added, and so does a missing amount to 3; from 3 to 5 neither condition
  // holds.
  if (next > 0 && current === 0) {
    showToast('success', <PromotionNotification type={Added} />, CheckCircleFilledIcon)
  }
  // From 3 to 0, or to a missing amount, counts as removed.
  if (next === 0 && current > 0) {
    showToast('error', <PromotionNotification type={Removed} />, WarningIcon)
  }
}

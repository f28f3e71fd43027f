/*
 * Shows a title and a description, on two lines, for a promotion that was added or removed. The
 * type picks the pair of text keys, and the label function translates them.
 */
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

/**
 * Added is 0 and therefore falsy, so compare with the constant instead of testing for truth.
 */
export const PromotionNotificationType = { Added: 0, Removed: 1 } as const
export type PromotionNotificationType =
  (typeof PromotionNotificationType)[keyof typeof PromotionNotificationType]

/**
 * A further type needs its pair here, title first.
 */
const texts = {
  [PromotionNotificationType.Added]: [
    'Ref: Promotion applied title',
    'Ref: Promotion applied description',
  ],
  [PromotionNotificationType.Removed]: [
    'Ref: Promotion deleted title',
    'Ref: Promotion deleted description',
  ],
} as const

const View = ({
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
}

export const PromotionNotification = withLang(['PromotionNotification'])(View)

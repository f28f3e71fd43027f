import { ButtonLook } from '@/components/atoms/Button/Button'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { NoticePage } from './NoticePage'

interface OpenOrderPageProps {
  pageTitle: string
  title: string
  reason: 'Ref: Outcome is unknown' | 'Ref: Payment is checked' | 'Ref: Payment is open'
  /** The back end is being asked. */
  isAsking?: boolean
  /** Asks again, or leads back to the payment that is open. */
  goOn: () => void
  /** Gives up the payment, where that can be done. */
  giveUp?: () => void
}

const View = ({
  pageTitle,
  title,
  reason,
  isAsking,
  goOn,
  giveUp,
  label,
}: OpenOrderPageProps & LangProps) => (
  <NoticePage
    hasBackLink
    pageTitle={pageTitle}
    img={<FailureIllustration />}
    title={title}
    content={label(reason)}
    actions={[
      {
        label: giveUp ? label('Ref: Go on to payment') : label('retry', capitalize),
        loading: isAsking,
        action: goOn,
      },
      ...(giveUp
        ? [{ label: label('Ref: Back to cart'), look: ButtonLook.SECONDARY, action: giveUp }]
        : []),
    ]}
  />
)

/** Says why a cart can't be changed: it may be ordered already. */
export const OpenOrderPage = withModuleLang()(View)

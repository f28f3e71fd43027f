import { ButtonLook } from '@/components/atoms/Button/Button'
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

interface OpenOrderProps {
  reason: 'Ref: Outcome is unknown' | 'Ref: Payment is checked' | 'Ref: Payment is open'
  /** Asks again, or leads back to the payment that is open. */
  goOn: () => void
  /** Gives up the payment, where that can be done. */
  giveUp?: () => void
}

const View = ({ reason, goOn, giveUp, label }: OpenOrderProps & LangProps<'Order', 'Cart'>) => (
  <NoticePage
    hasBackLink
    pageTitle={label('Ref: Page title')}
    img={<FailureIllustration />}
    title={label('Ref: notice')}
    content={label(reason)}
    actions={[
      {
        label: giveUp
          ? label('Ref: Go on to payment')
          : label('retry', { textTransform: 'capitalize' }),
        action: goOn,
      },
      ...(giveUp
        ? [{ label: label('Ref: Back to cart'), look: ButtonLook.SECONDARY, action: giveUp }]
        : []),
    ]}
  />
)

/** Says why the cart can't be changed: it may be ordered already. */
export const OpenOrder = withLang(['Cart'])(View)

/*
 * A plain frame around NoticePage that gives it the title and picture for a cart on hold. Reason
 * and actions come from the caller.
 */
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import type { BottomBarAction } from '@/components/organisms/ActionsBar/types'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

interface StuckCartProps {
  /**
   * Already translated, unlike the reason of StrandedCart: it is shown as it is, without a lookup.
   */
  reason: string
  actions: BottomBarAction[]
}

const View = ({ reason, actions, label }: StuckCartProps & LangProps<'Order', 'Cart'>) => (
  <NoticePage
    hasBackLink
    pageTitle={label('Ref: Page title')}
    img={<FailureIllustration />}
    title={label('Ref: notice')}
    content={reason}
    actions={actions}
  />
)

/** In the place of a cart that can't be changed or ordered now. */
export const StuckCart = withLang(['Cart'])(View)

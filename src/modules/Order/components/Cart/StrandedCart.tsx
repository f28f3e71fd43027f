import { PickupIllustration } from '@/components/atoms/Illustrations/PickupIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

interface StrandedCartProps {
  reason: 'Ref: Cart of another site' | 'Ref: Menu is gone'
  clearCart: () => void
}

const View = ({ reason, clearCart, label }: StrandedCartProps & LangProps<'Order', 'Cart'>) => (
  <NoticePage
    hasBackLink
    pageTitle={label('Ref: Page title')}
    img={<PickupIllustration />}
    title={label('Ref: notice')}
    content={label(reason)}
    actions={[{ label: label('Ref: Clear cart'), action: clearCart }]}
  />
)

/** A cart that can't be ordered here. It stays, as the user may go back to where it can. */
export const StrandedCart = withLang(['Cart'])(View)

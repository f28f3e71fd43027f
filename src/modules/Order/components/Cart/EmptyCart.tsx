import { EmptyIllustration } from '@/components/atoms/Illustrations/EmptyIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

interface EmptyCartProps {
  /** There was a cart, for a day that is over. */
  hasExpired: boolean
}

const View = ({ hasExpired, label }: EmptyCartProps & LangProps<'Order', 'Cart'>) => (
  <NoticePage
    hasBackLink
    pageTitle={label('Ref: Page title')}
    img={<EmptyIllustration />}
    title={label('Ref: The cart is empty')}
    content={hasExpired && label('Ref: Day has passed')}
    actions={[
      {
        label: label('Ref: Start shopping'),
        action: () => appHistory.push(pagePaths.Module),
      },
    ]}
  />
)

/** The cart as long as there is none. */
export const EmptyCart = withLang(['Cart'])(View)

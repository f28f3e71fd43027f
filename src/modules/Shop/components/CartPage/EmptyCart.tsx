import { PickupIllustration } from '@/components/atoms/Illustrations/PickupIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

interface EmptyCartProps extends LangProps<'Shop', 'CartPage'> {
  /** Its day has passed. */
  hasEnded: boolean | undefined
}

const View = ({ hasEnded, label }: EmptyCartProps) => (
  <NoticePage
    hasBackLink
    pageTitle={label('Ref: Page title')}
    img={<PickupIllustration />}
    title={label('The cart is empty.')}
    content={hasEnded && label('Ref: Day has passed')}
    actions={[
      { label: label('Start shopping'), action: () => appHistory.push(pagePaths.ProductsList) },
    ]}
  />
)

export const EmptyCart = withLang(['CartPage'])(View)

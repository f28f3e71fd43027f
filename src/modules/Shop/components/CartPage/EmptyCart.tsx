import { PickupIllustration } from '@/components/atoms/Illustrations/PickupIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Shop', 'CartPage'>) => (
  <NoticePage
    hasBackLink
    pageTitle={label('Ref: Page title')}
    img={<PickupIllustration />}
    title={label('The cart is empty.')}
    actions={[
      { label: label('Start shopping'), action: () => appHistory.push(pagePaths.ProductsList) },
    ]}
  />
)

export const EmptyCart = withLang(['CartPage'])(View)

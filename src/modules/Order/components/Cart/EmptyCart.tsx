import { EmptyIllustration } from '@/components/atoms/Illustrations/EmptyIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Order', 'Cart'>) => (
  <NoticePage
    hasBackLink
    pageTitle={label('Ref: Page title')}
    img={<EmptyIllustration />}
    title={label('Ref: The cart is empty')}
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

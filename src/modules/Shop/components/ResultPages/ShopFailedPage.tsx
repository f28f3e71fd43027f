import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

interface ShopFailedPageProps extends LangProps<'Shop', 'Failed'> {
  /** The order may have gone through all the same. */
  isUnknown: boolean
}

const View = ({ isUnknown, label }: ShopFailedPageProps) => (
  <NoticePage
    img={<FailureIllustration />}
    title={isUnknown ? label('Notice') : label('sorry', capitalize)}
    content={label(isUnknown ? 'Ref: Outcome is unknown' : 'Ref: Body')}
    actions={[
      { label: label('to cart', capitalize), action: () => appHistory.returnTo(pagePaths.Cart) },
    ]}
  />
)

/** An order was not confirmed, or not yet. The cart still has it. */
export const ShopFailedPage = withLang(['Failed'])(View)

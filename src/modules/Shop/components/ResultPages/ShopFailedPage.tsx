import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

const capitalize = { textTransform: 'capitalize' } as const

const View = ({ label }: LangProps<'Shop', 'Failed'>) => (
  <NoticePage
    img={<FailureIllustration />}
    title={label('sorry', capitalize)}
    content={label('Ref: Body')}
    actions={[
      { label: label('to cart', capitalize), action: () => appHistory.push(pagePaths.Cart) },
    ]}
  />
)

/** An order was not confirmed. The cart still has it. */
export const ShopFailedPage = withLang(['Failed'])(View)

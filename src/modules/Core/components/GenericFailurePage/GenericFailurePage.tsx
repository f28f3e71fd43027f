import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Core', 'GenericFailurePage'>) => (
  <NoticePage
    img={<FailureIllustration />}
    title={label('Ref: Title')}
    content={label('Ref: Body')}
    actions={[
      {
        label: label('ok', { textTransform: 'capitalize' }),
        action: () => appHistory.push(pagePaths.Home),
      },
    ]}
  />
)

/** Where forms and actions end that did not work. */
export const GenericFailurePage = withLang(['GenericFailurePage'])(View)
export default GenericFailurePage

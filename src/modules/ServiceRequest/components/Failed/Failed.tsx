import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { withLang } from '../../context/withLang'

interface FailedProps {
  /** The page from which the request can be sent again. */
  retryPath: string
}

const View = ({ retryPath, label }: FailedProps & LangProps<'ServiceRequest', 'Failed'>) => (
  <NoticePage
    img={<FailureIllustration />}
    title={label('sorry (standalone)', { textTransform: 'capitalize' })}
    content={label('Ref: Body')}
    actions={[
      {
        label: label('retry', { textTransform: 'capitalize' }),
        action: () => appHistory.returnTo(retryPath),
      },
      {
        label: label('to home (as in navigate to the homepage)', { textTransform: 'capitalize' }),
        action: () => appHistory.push(homePath),
      },
    ]}
    withNavBar={false}
  />
)

export const Failed = withLang(['Failed'])(View)

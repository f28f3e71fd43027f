/*
 * Thanks the user for a new request and offers two ways on: back to the home path or straight to
 * another request. Both go through the app's history. The texts come from withLang, so the
 * exported component can be rendered without props.
 */
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'ServiceRequest', 'Success'>) => (
  <NoticePage
    img={<SuccessIllustration />}
    title={label('thank you', capitalize)}
    content={label('Ref: Body')}
    actions={[
      { label: label('Back to service requests'), action: () => appHistory.push(homePath) },
      { label: label('New service request'), action: () => appHistory.push(pagePaths.Create) },
    ]}
    withNavBar={false}
  />
)

export const Success = withLang(['Success'])(View)

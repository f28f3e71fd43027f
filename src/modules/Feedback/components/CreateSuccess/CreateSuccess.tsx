/*
 * Thanks for the feedback and leads on to the home page or to a new message. It reads no state, so
 * it looks the same however it is reached.
 */
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

/**
 * `capitalize` is applied to the title alone; the other texts are shown as `label` gives them.
 */
const View = ({ label }: LangProps<'Feedback', 'CreateSuccess'>) => (
  <NoticePage
    img={<SuccessIllustration />}
    title={label('thank you', capitalize)}
    content={label('Ref: Body')}
    actions={[
      { label: label('Go to home'), action: () => appHistory.push(homePath) },
      { label: label('New feedback'), action: () => appHistory.push(pagePaths.Create) },
    ]}
  />
)

export const CreateSuccess = withLang(['CreateSuccess'])(View)

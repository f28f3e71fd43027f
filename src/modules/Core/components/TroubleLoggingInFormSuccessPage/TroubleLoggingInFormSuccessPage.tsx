/*
 * Thanks to its place after TroubleForm, which pushes it once a report was accepted, it just
 * confirms the sending and offers one button to the home page.
 */
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

const TroubleLoggingInFormSuccessPage = ({
  label,
}: LangProps<'Core', 'TroubleLoggingInFormSuccessPage'>) => (
  <NoticePage
    withNavBar={false}
    img={<SuccessIllustration />}
    title={label('Ref: Title')}
    content={label('Ref: Body')}
    actions={[
      {
        label: label('ok', capitalize),
        // Pushes, so this page stays in the history and going back shows it again.
        action: () => appHistory.push(pagePaths.Home),
      },
    ]}
  />
)

export default withLang(['TroubleLoggingInFormSuccessPage'])(TroubleLoggingInFormSuccessPage)

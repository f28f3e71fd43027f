/*
 * Confirms a changed password and offers the way home as its only action. It takes nothing but its
 * texts and checks nothing itself, so whoever leads here has to know that the change succeeded.
 */
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Core', 'AccountPasswordChangeSuccess'>) => (
  <NoticePage
    withNavBar={false}
    img={<SuccessIllustration />}
    title={label('Your password has been changed', capitalize)}
    actions={[
      {
        label: label('Go to home', capitalize),
        action: () => appHistory.push(pagePaths.Home),
      },
    ]}
  />
)

export const AccountPasswordChangeSuccess = withLang(['AccountPasswordChangeSuccess'])(View)

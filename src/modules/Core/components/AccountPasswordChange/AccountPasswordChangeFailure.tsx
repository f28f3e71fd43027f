/*
 * Tells the user that the password change failed and offers to try again or to go home.
 * `useMayHaveArrived` picks the text: if the request may have got through, it says that no answer
 * came, otherwise `getFailureText` decides, with the page's own message as its argument.
 */
import { FailureIllustration } from '@/components/atoms/Illustrations/FailureIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { useMayHaveArrived } from '@/helpers/navigation/useMayHaveArrived'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Core', 'AccountPasswordChangeFailure'>) => {
  const mayHaveArrived = useMayHaveArrived()
  return (
    <NoticePage
      withNavBar={false}
      img={<FailureIllustration />}
      title={label('Something went wrong', capitalize)}
      content={label(
        mayHaveArrived ? 'Ref: No answer' : getFailureText('Ref: Error message'),
        capitalize,
      )}
      actions={[
        {
          label: label('Change password', capitalize),
          // `push` keeps this page in the history, so going back from the form leads here again.
          action: () => appHistory.push(pagePaths.AccountPasswordChange),
        },
        { label: label('Go to home', capitalize), action: () => appHistory.push(pagePaths.Home) },
      ]}
    />
  )
}

export const AccountPasswordChangeFailure = withLang(['AccountPasswordChangeFailure'])(View)

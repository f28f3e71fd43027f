/*
 * Tells the user that deleting the account didn't succeed, or that no answer came, and offers the
 * way back to the account page.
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

const DeletionFailure = ({ label }: LangProps<'Core', 'DeletionFailure'>) => {
  // Decides between two texts. If the request may have reached the back end, the page mustn't
  // claim that it failed, so it says that there was no answer; otherwise getFailureText chooses
  // the wording.
  const mayHaveArrived = useMayHaveArrived()
  return (
    <NoticePage
      withNavBar={false}
      img={<FailureIllustration />}
      title={label('sorry (standalone)', capitalize)}
      content={label(mayHaveArrived ? 'Ref: No answer' : getFailureText('Ref: Body'))}
      actions={[
        { label: label('Go to account'), action: () => appHistory.push(pagePaths.Account) },
      ]}
    />
  )
}

export default withLang(['DeletionFailure'])(DeletionFailure)

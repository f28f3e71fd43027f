/*
 * Shows the end of a failed call as a notice page with an illustration, a title, one explaining
 * text and a single button to the home page. The text depends on whether the request may have
 * reached its target in spite of the failure.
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

const View = ({ label }: LangProps<'Core', 'GenericFailurePage'>) => {
  // When this is true, the text says that the call may have arrived; otherwise it is the failure
  // text built around 'Ref: Body'.
  const mayHaveArrived = useMayHaveArrived()
  return (
    <NoticePage
      img={<FailureIllustration />}
      title={label('Ref: Title')}
      content={label(mayHaveArrived ? 'Ref: May have arrived' : getFailureText('Ref: Body'))}
      actions={[
        {
          label: label('ok', capitalize),
          action: () => appHistory.push(pagePaths.Home),
        },
      ]}
    />
  )
}

/** Where forms and actions end that did not work. Hand over `{ mayHaveArrived }` of the call. */
export default withLang(['GenericFailurePage'])(View)

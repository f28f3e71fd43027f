/*
 * Confirms that a message was sent and offers the way to the home page. It reads no state, so it
 * looks the same however it was reached.
 */
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { homePath } from '@/helpers/navigation/homePath'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Contacts', 'FormSubmissionSuccess'>) => (
  <NoticePage
    img={<SuccessIllustration />}
    title={label('Ref: Title')}
    content={label('Ref: Message body')}
    actions={[
      {
        label: label('to home (as in navigate to the homepage)', capitalize),
        action: () => appHistory.push(homePath),
      },
    ]}
  />
)

/**
 * The group of texts is named twice, here and in the type of the View's props; the two have to be
 * changed together.
 */
export const FormSubmissionSuccess = withLang(['FormSubmissionSuccess'])(View)

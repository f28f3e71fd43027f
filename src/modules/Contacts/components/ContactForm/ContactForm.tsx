/*
 * Shows the feedback form for a message to a contact. The subject and the site come from the query
 * of the page's address, which the contact list fills in when it links here.
 */
import type { LangProps } from '@/helpers/languages/types'
import { useQueryParams } from '@/helpers/navigation/useQueryParams'
import { FeedbackFormContainer } from '@/modules/Feedback/context/FeedbackFormContainer'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'

const View = ({ label }: LangProps<'Contacts', 'ContactForm'>) => {
  // Because the link names the site, entering another one meanwhile does not change where the
  // message belongs.
  const { subject, siteId } = useQueryParams()
  return (
    <FeedbackFormContainer
      pageTitle={label('Ref: Page title')}
      category={label('Ref: Category field value')}
      subject={subject}
      siteId={siteId}
      successPath={pagePaths.FormSubmissionSuccess}
      failurePath={pagePaths.FormSubmissionFailure}
    />
  )
}

/** Writes to a contact that has no e-mail address. */
export const ContactForm = withLang(['ContactForm'])(View)

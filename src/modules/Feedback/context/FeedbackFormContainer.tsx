import { useSelector } from 'react-redux'
import { appHistory } from '@/helpers/navigation/appHistory'
import { withReducer } from '@/helpers/persistence/withReducer'
import type { RootState } from '@/helpers/store/types'
import { Form } from '../components/Form/Form'
import { type ResultPaths, useFeedbackForm } from '../containers/useFeedbackForm'
import { feedbackReducer, keptFields } from '../slice'

interface FeedbackFormProps extends ResultPaths {
  pageTitle?: string
  /** Begins the title of what is sent. */
  category?: string
  /** Stands in the form until the user changes it. */
  subject?: string
  /** For whom it is, where that is not the user's site. */
  siteId?: string
}

const Container = ({ pageTitle, category, subject, siteId, ...results }: FeedbackFormProps) => {
  const { pathname, search } = appHistory.location
  const { draft: written, isSending, change, send } = useFeedbackForm(pathname + search, results)
  const ownSiteId = useSelector(({ Core }: RootState) => Core.context.site?.id)
  // Who goes to another site elsewhere still writes about this one.
  const subjectSiteId = siteId || written.siteId || ownSiteId
  const draft = { subject, ...written }
  return (
    <Form
      pageTitle={pageTitle}
      draft={draft}
      onChange={changes => change({ ...changes, siteId: subjectSiteId })}
      isSending={isSending}
      onSend={() =>
        send({
          siteId: subjectSiteId,
          title: [category, draft.subject].filter(Boolean).join(' - '),
          comment: draft.comment,
        })
      }
    />
  )
}

/** A form with which somebody can write to the site, wherever they are in the app. */
export const FeedbackFormContainer = withReducer('Feedback', feedbackReducer, keptFields)(Container)

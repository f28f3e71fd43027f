/*
 * Shows a page with a subject, a comment and a submit button. The draft lives with the parent:
 * `MessageFields` reports each change through `onChange`, and the text comes back in `draft`. The
 * button in the bottom bar and the form's own submit share `goOn`, so neither way gets round the
 * required fields on the path to `onSend`.
 */
import { Card } from '@/components/atoms/Card/Card'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Form as Fields } from '@/components/organisms/Form/Form'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { useRequiredFields } from '@/components/organisms/Form/useRequiredFields'
import { Layout } from '@/components/templates/Layout/Layout'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { FeedbackDraft } from '../../types/FeedbackDraft'
import { MessageFields } from '../MessageFields/MessageFields'

interface FormProps {
  /**
   * Without a title of its own the page is called by the label for "Feedback".
   */
  pageTitle?: string
  draft: FeedbackDraft
  /**
   * Gets one changed field at a time, to be merged into the draft.
   */
  onChange: (changes: FeedbackDraft) => void
  isSending: boolean
  onSend: () => void
}

const View = ({
  pageTitle,
  draft,
  onChange,
  isSending,
  onSend,
  label,
}: FormProps & LangProps<'Feedback'>) => {
  // The keys of `checks` have to match the names that `MessageFields` passes to `getError`, or a
  // message would not show at its field.
  const { isValid, getError, goOn, alert } = useRequiredFields({
    checks: {
      // A subject of nothing but spaces is taken as missing. The text itself is not trimmed: " For
      // the soup." is sent with its leading space.
      Subject: () => Boolean(draft.subject?.trim()),
      Comment: () => Boolean(draft.comment?.trim()),
    },
    onNext: onSend,
    label,
  })
  return (
    <TitledPage title={pageTitle ?? label('Feedback')} withNavBar={false}>
      <Layout
        sideImage={<MessageIllustration />}
        bottomBar={{
          type: BottomBarType.ACTIONS_BAR,
          actions: [
            getSubmitAction(
              label('submit', capitalize),
              { isValid, isSubmitting: isSending },
              goOn,
            ),
          ],
        }}
      >
        <Card>
          <Fields onSubmit={goOn}>
            <MessageFields draft={draft} getError={getError} onChange={onChange} label={label} />
          </Fields>
        </Card>
        {alert}
      </Layout>
    </TitledPage>
  )
}

/** A short message about anything. */
export const Form = withLang()(View)

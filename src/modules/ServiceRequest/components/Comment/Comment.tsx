/*
 * Shows the page on which a user adds a comment, with files, to an existing request. The draft
 * belongs to the caller: edits go out through onChange as partial changes and come back as props,
 * so the last failure is the one thing kept in state here. The page's button and the form both end
 * in submit, which has the required field checked before send hands over to onSend. What onSend
 * resolves to then appears as a message below the card.
 */
import { useState } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { TitleTag } from '@/components/atoms/Title/Title'
import { comeIntoView } from '@/components/hooks/comeIntoView'
import { Attachments } from '@/components/molecules/Attachments/Attachments'
import { areFilesRead } from '@/components/molecules/Attachments/areFilesRead'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { useRequiredFields } from '@/components/organisms/Form/useRequiredFields'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { getFailureText } from '@/helpers/errors/getFailureText'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { FollowUpDraft } from '../../types/FollowUpDraft'
import type { ServiceRequestItem } from '../../types/ServiceRequestItem'
import { FollowUpPage } from '../FollowUpPage/FollowUpPage'
import { LostFiles } from '../LostFiles/LostFiles'

interface CommentProps {
  serviceRequest: Fetched<ServiceRequestItem>
  draft: FollowUpDraft
  /**
   * Gets only the fields that changed, such as { comment } from the textarea, so the caller has to
   * merge them into the draft.
   */
  onChange: (changes: Partial<FollowUpDraft>) => void
  /** Or being looked for, when no answer has come. */
  isSending: boolean
  /** No answer has come, and it is not in the conversation so far. */
  mayHaveArrived: boolean
  /** Comes to what has to be said when the back end did not take it. */
  onSend: () => Promise<CommentFailure | undefined>
}

/**
 * These are keys for label, not finished texts; View translates them when it shows the message.
 */
export type CommentFailure =
  'Ref: Files too large' | ReturnType<typeof getFailureText<'Something went wrong'>>

const View = ({
  serviceRequest,
  draft,
  onChange,
  isSending,
  mayHaveArrived,
  onSend,
  label,
}: CommentProps & LangProps<'ServiceRequest', 'Comment'>) => {
  const { comment, attachments } = draft
  const [failure, setFailure] = useState<CommentFailure>()
  // Files that are still being read count as busy too, or the comment could go out before its
  // attachments are complete.
  const isBusy = isSending || !areFilesRead(attachments)
  // There is room for one message, and a possible arrival comes before a known failure.
  const message = mayHaveArrived ? 'Ref: May have arrived' : failure
  const send = async () => {
    // Clears the message of the last attempt before waiting, or it would stay on screen while the
    // new one runs.
    setFailure(undefined)
    // A comment that was taken gives undefined, so no message comes up. onSend should resolve on
    // failure as well, since a rejection isn't caught here.
    setFailure(await onSend())
  }
  // Sending hangs on this one check. Until the comment has text, getError can supply the error
  // shown at the textarea, and isValid tells the page whether it is ready.
  const { isValid, getError, goOn, alert } = useRequiredFields({
    checks: { Comment: () => comment !== '' },
    onNext: send,
    label,
  })
  // The form can be submitted without the page's button, so being busy has to be checked here as
  // well. It keeps a second submit from starting another send while the first is under way.
  const submit = () => {
    if (!isBusy) goOn()
  }

  return (
    <FollowUpPage
      serviceRequest={serviceRequest}
      isReady={isValid}
      isBusy={isBusy}
      onSubmit={submit}
      label={label}
    >
      {({ displayTitle }) => (
        <>
          <Card overTitle={{ tag: TitleTag.H2, children: decodeEntities(displayTitle) }}>
            <Form onSubmit={submit}>
              <FormFieldWrapper>
                <Textarea
                  id="commentBody"
                  label={label('Ref: please update us with details')}
                  required
                  rows={5}
                  value={comment}
                  disabled={isSending}
                  hasError={Boolean(getError('Comment'))}
                  comment={getError('Comment')}
                  onChange={comment => onChange({ comment })}
                />
              </FormFieldWrapper>
              <FormFieldWrapper>
                <LostFiles draft={draft} onChange={onChange} />
                <Attachments
                  attachments={attachments}
                  readOnly={isSending}
                  attach={attachments => onChange({ attachments })}
                  maxFilesNum={2}
                />
              </FormFieldWrapper>
            </Form>
          </Card>
          {message && (
            <div ref={comeIntoView}>
              <Notification look={NotificationLook.ERROR} title={label(message)} />
            </div>
          )}
          {alert}
        </>
      )}
    </FollowUpPage>
  )
}

export const Comment = withLang(['Comment'])(View)

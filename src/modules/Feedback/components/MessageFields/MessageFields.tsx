/*
 * Renders the two required fields of a message without keeping state. Values come from the draft,
 * errors from `getError`, and each keystroke goes up as a change to one field. The checks
 * themselves are left to whoever renders it.
 */
import { Input } from '@/components/atoms/Input/Input'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import type { Label, TextKey } from '@/helpers/languages/types'
import type { FeedbackDraft } from '../../types/FeedbackDraft'

interface MessageFieldsProps {
  draft: FeedbackDraft
  placeholder?: string
  /**
   * Undefined means that there is nothing to complain about; a text both marks the field and is
   * shown with it.
   */
  getError: (field: 'Subject' | 'Comment') => string | undefined
  /**
   * Gets either `{ subject }` or `{ comment }`, never both, so the receiver must keep the other
   * field.
   */
  onChange: (changes: FeedbackDraft) => void
  label: Label<TextKey<'Feedback'>>
}

/** What somebody has to say, and in short what it is about. */
export const MessageFields = ({
  draft: { subject, comment },
  placeholder,
  getError,
  onChange,
  label,
}: MessageFieldsProps) => (
  <>
    <FormFieldWrapper>
      <Input
        id="subject"
        inputLabel={label('Subject')}
        required
        value={subject}
        hasError={Boolean(getError('Subject'))}
        statusMessage={getError('Subject')}
        onInputChange={value => onChange({ subject: value })}
      />
    </FormFieldWrapper>
    <FormFieldWrapper>
      <Textarea
        id="comment"
        label={label('Comment')}
        required
        rows={5}
        placeholder={placeholder}
        value={comment}
        hasError={Boolean(getError('Comment'))}
        comment={getError('Comment')}
        onChange={value => onChange({ comment: value })}
      />
    </FormFieldWrapper>
  </>
)

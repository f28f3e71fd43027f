/*
 * Shows feedback as a sentence with blanks and, once the flow is complete, a form for the date and
 * the description. It holds no draft of its own: choices go up through `onChoose`, date and text
 * through `onChange`, and the new state comes back as `flow` and `draft`. Pressing submit and
 * submitting the form both run `goOn`, which checks the required fields before `onSend`.
 */
import { Card } from '@/components/atoms/Card/Card'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { TitleTag } from '@/components/atoms/Title/Title'
import { FillInTheBlanks } from '@/components/molecules/FillInTheBlanks/FillInTheBlanks'
import { RetryNotification } from '@/components/molecules/Notification/RetryNotification'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { useRequiredFields } from '@/components/organisms/Form/useRequiredFields'
import { Layout } from '@/components/templates/Layout/Layout'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { formatDate } from '@/helpers/dates/formatDate'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { Flow } from '../../helpers/getFlow'
import type { FlowStepId } from '../../types/DynamicFlow'
import type { FeedbackDraft } from '../../types/FeedbackDraft'
import { DateChoice } from '../DateChoice/DateChoice'
import { getRequestAction } from '../getRequestAction'

interface CreateFlowProps {
  flow: Flow
  /** There while a list is missing that could not be had. */
  onRetry?: () => void
  /**
   * Gets the id of the step and the value chosen, not the position of the blank.
   */
  onChoose: (step: FlowStepId, value: string) => void
  draft: FeedbackDraft
  /**
   * Gets just the field that changed, such as `{ comment: 'Dust' }`, so the owner of the draft has
   * to merge it.
   */
  onChange: (changes: FeedbackDraft) => void
  isSending: boolean
  onSend: () => void
  /** Where something can be asked for, if the site has such a place. */
  requestPath?: string
}

const View = ({
  flow: { blanks, choices, missing, isComplete },
  onRetry,
  onChoose,
  draft: { choices: chosen = {}, feedbackDate, comment },
  onChange,
  isSending,
  onSend,
  requestPath,
  label,
  languageCode,
}: CreateFlowProps & LangProps<'Feedback', 'CreateFlow'>) => {
  // The keys under `checks` are the names by which `getError` is asked below, so both must change
  // together.
  const { isValid, getError, goOn, alert } = useRequiredFields({
    checks: {
      // Spaces alone count as nothing written. The trimming is for the check; the draft keeps the
      // text as typed.
      Description: () => Boolean(comment?.trim()),
      Date: () => feedbackDate !== undefined,
    },
    onNext: onSend,
    label,
  })
  // Shaped like a chosen option, since the sentence shows it in the blank of a step with
  // `noOptions`. Without a date it is undefined and the blank stays open.
  const date = feedbackDate && { value: formatDate(new Date(feedbackDate), languageCode) }
  // Goes by the choices in the draft, so a date or a comment alone does not count as a beginning.
  const hasBegun = Object.keys(chosen).length > 0
  // A condition that fails leaves false, undefined or an empty string in the list, which the
  // filter takes out. Before the first choice there may be the request action, after the last one
  // there is submit; in between the list can be empty, and then there is no bottom bar.
  const actions = [
    !hasBegun && requestPath && getRequestAction(requestPath, label),
    isComplete && getSubmitAction(label('submit'), { isValid, isSubmitting: isSending }, goOn),
  ].filter(action => typeof action === 'object')

  return (
    <TitledPage title={label('Feedback')} hasBackLink={false}>
      <Layout
        sideImage={<MessageIllustration />}
        bottomBar={actions.length ? { type: BottomBarType.ACTIONS_BAR, actions } : undefined}
      >
        <Card className="mb-L">
          <FillInTheBlanks
            sentence={blanks.map(({ step }, index) => ` ${label(step.prefix)} {${index}}`).join('')}
            options={blanks.map(({ step, options }) => (step.noOptions ? undefined : options))}
            selectedOptions={blanks.map(({ step }) => (step.noOptions ? date : choices[step.id]))}
            isLoading={missing !== undefined}
            handleChange={(blank, value) => {
              // The number of a blank is its index in `blanks`, as in the `{0}`, `{1}` of the
              // sentence, so options, selected options and this lookup must keep the same order. A
              // number without a step is ignored.
              const step = blanks[blank]?.step
              if (step) onChoose(step.id, value)
            }}
          />
        </Card>
        {onRetry && <RetryNotification inheritStyle="mb-L" onRetry={onRetry} />}
        {isComplete && (
          <Card overTitle={{ tag: TitleTag.H2, children: label('Ref: Provide Description') }}>
            <Form onSubmit={goOn}>
              <DateChoice
                caption={`${label('Date')} *`}
                value={feedbackDate}
                error={getError('Date')}
                onChange={value => onChange({ feedbackDate: value })}
                label={label}
                languageCode={languageCode}
              />
              <FormFieldWrapper>
                <Textarea
                  id="comment"
                  label={label('Description')}
                  required
                  rows={5}
                  placeholder={label('Ref: Describe issue')}
                  value={comment}
                  hasError={Boolean(getError('Description'))}
                  comment={getError('Description')}
                  onChange={value => onChange({ comment: value })}
                />
              </FormFieldWrapper>
            </Form>
          </Card>
        )}
        {alert}
      </Layout>
    </TitledPage>
  )
}

/** Feedback as a sentence that completes itself, from choices of the back end. */
export const CreateFlow = withLang(['CreateFlow'])(View)

/*
 * Asks the user to rate a request, first in general and then, where hasDetailedPart says so for
 * the ratings given, with three more questions and a comment. Ratings and comment live in the
 * parent's draft; each answer goes up through onChange and comes back as props, which decide what
 * is shown and whether sending is possible. The button and the form's submit event share one
 * guarded function.
 */
import { Card } from '@/components/atoms/Card/Card'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import type { LangProps } from '@/helpers/languages/types'
import { sentimentTypes } from '@/modules/Feedback/config/sentimentTypes'
import { SentimentRating } from '@/modules/Feedback/context/SentimentRating'
import { withLang } from '../../context/withLang'
import { hasDetailedPart } from '../../helpers/hasDetailedPart'
import type { FollowUpDraft, RatedAspect } from '../../types/FollowUpDraft'
import type { ServiceRequestItem } from '../../types/ServiceRequestItem'
import { FollowUpPage } from '../FollowUpPage/FollowUpPage'

interface RequestFeedbackProps {
  serviceRequest: Fetched<ServiceRequestItem>
  draft: FollowUpDraft
  /**
   * Gets ratings as one whole object, never a single aspect.
   */
  onChange: (changes: Partial<FollowUpDraft>) => void
  isSending: boolean
  onSend: () => void
}

/**
 * Pairs each aspect of the draft with the key of its question; the order here is the order on the
 * page.
 */
const detailedQuestions = [
  ['answerQualityRating', 'Ref: Question: answer quality'],
  ['efficiencyRating', 'Ref: Question: efficiency'],
  ['staffInteractionRating', 'Ref: Question: staff interaction'],
] as const

/** Of the comment about a request that is done. */
const longAnswerMaxLength = 1200

const View = ({
  serviceRequest,
  draft: { ratings, opinion },
  onChange,
  isSending,
  onSend,
  label,
}: RequestFeedbackProps & LangProps<'ServiceRequest', 'RequestFeedback'>) => {
  // The limit counts only while the comment field is shown, so a long text left in the draft can't
  // block a form that no longer displays it. 1200 characters pass, 1201 don't.
  const isTooLong = hasDetailedPart(ratings) && opinion.length > longAnswerMaxLength
  // Only the general rating is required; the detailed ones may stay open.
  const isReady = ratings.generalSentiment !== undefined && !isTooLong
  const submit = () => {
    // FollowUpPage passes on presses even when its button looks inactive, and the form can be
    // submitted too, so both conditions are checked here. The second one stops a repeated send
    // while the first is under way.
    if (isReady && !isSending) onSend()
  }
  // Stars count from 1 and the list from 0, so 4 stars store sentimentTypes[3]. The other ratings
  // are copied along, because the new object takes the place of the old one.
  const askFor = (aspect: RatedAspect, question: string, required = false) => (
    <FormFieldWrapper key={aspect}>
      <SentimentRating
        groupName={aspect}
        question={question}
        required={required}
        value={ratings[aspect]}
        onChange={stars =>
          onChange({ ratings: { ...ratings, [aspect]: sentimentTypes[stars - 1] } })
        }
      />
    </FormFieldWrapper>
  )

  // The content ignores the request it is given; FollowUpPage still holds the form back inside
  // Loadable.
  return (
    <FollowUpPage
      serviceRequest={serviceRequest}
      isReady={isReady}
      isBusy={isSending}
      onSubmit={submit}
      label={label}
    >
      {() => (
        <>
          <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
            {label('Ref: Feedback headline')}
          </Title>
          <Card>
            <Form onSubmit={submit} isSending={isSending}>
              {askFor('generalSentiment', label('Ref: Question: general sentiment'), true)}
              {hasDetailedPart(ratings) && (
                <>
                  {detailedQuestions.map(([aspect, question]) => askFor(aspect, label(question)))}
                  <FormFieldWrapper>
                    <Textarea
                      id="Feedback_comment"
                      label={label('Ref: Question: open')}
                      rows={3}
                      placeholder={label('Ref: Open question placeholder')}
                      maxlength={longAnswerMaxLength}
                      value={opinion}
                      onChange={opinion => onChange({ opinion })}
                    />
                  </FormFieldWrapper>
                </>
              )}
            </Form>
          </Card>
        </>
      )}
    </FollowUpPage>
  )
}

export const RequestFeedback = withLang(['RequestFeedback'])(View)

/*
 * Renders one survey question with the input that suits its type: stars, a slider or a text area.
 * The answer comes in from the parent and each change goes back through onChange, so nothing is
 * kept here. A type without a case of its own falls through to plain text.
 */
import { FieldMessage } from '@/components/atoms/Field/FieldMessage'
import { Range } from '@/components/atoms/Range/Range'
import { RatingStar } from '@/components/atoms/RatingStar/RatingStar'
import { Textarea } from '@/components/atoms/Textarea/Textarea'
import type { LangProps } from '@/helpers/languages/types'
import { defaultValues } from '../../config'
import { REVIEW_QUESTION_TYPES } from '../../types/REVIEW_QUESTION_TYPES'
import type { Answer } from '../../types/ReviewState'
import type { ReviewQuestion } from '../../types/ReviewSurvey'

interface QuestionProps extends Pick<LangProps<'Review', 'ReviewForm'>, 'label'> {
  question: ReviewQuestion
  /**
   * Undefined for a type that has no initial answer, provided that nothing was stored under the
   * question's id.
   */
  answer: Answer | undefined
  /** It was to be sent without an answer. */
  isMissing: boolean
  /**
   * Gets the bare new value, without the question's id; ReviewFields adds that.
   */
  onChange: (answer: Answer) => void
}

const { STARS, SLIDER, TEXT } = REVIEW_QUESTION_TYPES
const { minQuestionRange, maxQuestionRange, textAreaMaxLength } = defaultValues

/** A question with the field for its answer. One of a kind that is new to the app can only be read. */
export const Question = ({ question, answer, isMissing, onChange, label }: QuestionProps) => {
  const { questionText, questionType } = question
  // The same string that findInvalidFields returns for this question and that focusField is called
  // with, so the two have to change together.
  const id = `${question.surveyQuestionId}`
  switch (questionType) {
    // The message element is rendered even without a text, so that aria-describedby has a target.
    // An unanswered question has the value 0, which counts as missing.
    case STARS:
      return (
        <div>
          <RatingStar
            groupName={id}
            question={questionText}
            aria-describedby={`${id}-status`}
            required
            value={Number(answer)}
            onChange={onChange}
          />
          <FieldMessage
            id={`${id}-status`}
            hasError
            text={isMissing ? label('Ref: Some information is missing') : undefined}
          />
        </div>
      )
    // The legend shows the current value against the maximum: an untouched slider reads 5/10. No
    // missing state is needed, because the initial 5 is already an answer.
    case SLIDER:
      return (
        <fieldset>
          <legend className="bodySBold">
            {questionText} {answer}/{maxQuestionRange}
          </legend>
          <Range
            aria-label={label('Ref: Filter range')}
            min={minQuestionRange}
            max={maxQuestionRange}
            showLabel={false}
            value={Number(answer)}
            onChange={onChange}
          />
        </fieldset>
      )
    // An empty text is a valid answer, so isMissing is not shown here.
    case TEXT:
      return (
        <Textarea
          id={id}
          label={questionText}
          placeholder={label('Ref: How was dining with us')}
          maxlength={textAreaMaxLength}
          value={`${answer}`}
          onChange={onChange}
        />
      )
    // Such a question has no answer to send, and it does not block the form.
    default:
      return <span className="bodySBold">{questionText}</span>
  }
}

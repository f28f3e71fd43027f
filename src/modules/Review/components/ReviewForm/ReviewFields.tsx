/*
 * Lays out the whole review form: the subject, an error notice, the questions, the email choice
 * and the submit button. The review itself lives with the parent; the one piece of local state
 * records whether a submission with invalid fields was attempted. The invalid fields are worked
 * out anew on each render, and they drive the button, the error messages and the focus. The submit
 * button and the form share one handler, so both go through the same checks.
 */
import { useState } from 'react'
import { Card } from '@/components/atoms/Card/Card'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { BottomBarPosition, BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Form } from '@/components/organisms/Form/Form'
import { focusField } from '@/components/organisms/Form/focusField'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { Layout } from '@/components/templates/Layout/Layout'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import type { LangProps } from '@/helpers/languages/types'
import { findInvalidFields } from '../../helpers/findInvalidFields'
import { getAnswer } from '../../helpers/getAnswer'
import type { Answer, ReviewState } from '../../types/ReviewState'
import type { ReviewSurvey } from '../../types/ReviewSurvey'
import { EmailAnonymousToggler } from './EmailAnonymousToggler'
import { Question } from './Question'
import styles from './ReviewFields.module.css'

export interface ReviewFieldsProps extends Pick<LangProps<'Review', 'ReviewForm'>, 'label'> {
  /** What the review is about. */
  subject: string | undefined
  survey: ReviewSurvey
  review: ReviewState
  /**
   * True while a submission for this same subject is under way; further ones are then ignored.
   */
  isSubmitting: boolean
  /**
   * Takes the question's id as well, since the answers of all questions are stored in one record.
   */
  onAnswer: (questionId: number, answer: Answer) => void
  onEmailChange: (email: string) => void
  onToggleAnonymous: (isAnonymous: boolean) => void
  /**
   * Called with the loaded survey once no field is invalid, as the survey's id and questions are
   * part of what is sent.
   */
  onSubmit: (survey: ReviewSurvey) => void
}

export const ReviewFields = ({
  subject,
  survey,
  review,
  isSubmitting,
  onAnswer,
  onEmailChange,
  onToggleAnonymous,
  onSubmit,
  label,
}: ReviewFieldsProps) => {
  // Turns true at the first attempt with an invalid field and stays so while the component is
  // mounted. From then on missing stars and an empty email address show their errors.
  const [isChecked, setIsChecked] = useState(false)
  const { questions } = survey
  // Holds field ids in page order, for example ['9', 'email'] when the stars of question 9 are
  // unset and the address is not valid.
  const invalid = findInvalidFields(questions, review)
  // Nobody is told off about a field that they have not come to yet.
  const isValidEmail = !invalid.includes('email') || (!review.email && !isChecked)

  // The running check comes first, so a second press neither sends twice nor moves the focus. With
  // invalid fields, errors are switched on and the first such field gets the focus. Testing
  // invalid[0] for truth works because the ids are strings: even '0' is truthy.
  const submit = () => {
    if (isSubmitting) return
    if (!invalid[0]) return onSubmit(survey)
    setIsChecked(true)
    focusField(invalid[0])
  }

  return (
    <Layout
      mainWidth={MainWidth.WIDE}
      sideImage={<MessageIllustration />}
      topContent={
        <>
          {subject && (
            <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
              {subject}
            </Title>
          )}
          {review.isIncomplete && (
            <Notification
              look={NotificationLook.ERROR}
              title={label('Ref: Some information is missing')}
            />
          )}
        </>
      }
      bottomBar={{
        type: BottomBarType.ACTIONS_BAR,
        position: BottomBarPosition.STATIC,
        actions: [
          getSubmitAction(
            label('Ref: Submit'),
            { isValid: invalid.length === 0, isSubmitting },
            submit,
          ),
        ],
      }}
    >
      <Card>
        <Form onSubmit={submit} isSending={isSubmitting}>
          <div className={styles.fields}>
            {questions.map(question => {
              // Serves as the React key, as the key of the stored answer and, turned into a
              // string, as the name in the invalid list.
              const id = question.surveyQuestionId
              return (
                <Question
                  key={id}
                  question={question}
                  answer={getAnswer(question, review.answers)}
                  isMissing={isChecked && invalid.includes(`${id}`)}
                  onChange={answer => onAnswer(id, answer)}
                  label={label}
                />
              )
            })}
            <EmailAnonymousToggler
              email={review.email}
              isValidEmail={isValidEmail}
              isAnonymous={review.isAnonymous}
              onEmailChange={onEmailChange}
              onToggleAnonymous={onToggleAnonymous}
            />
          </div>
        </Form>
      </Card>
    </Layout>
  )
}

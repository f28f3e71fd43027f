/*
 * Shows a survey's questions as a form and checks the answers before they are sent. The answers
 * live with the parent: each change goes up through onAnswer and comes back as a prop, and the
 * problems are worked out anew on each render. Only two things are kept here, whether the user has
 * tried to submit and whether the alert is open.
 */
import { useState } from 'react'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { useToggle } from '@/components/hooks/useToggle'
import { BottomBarPosition, BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Form } from '@/components/organisms/Form/Form'
import { focusField } from '@/components/organisms/Form/focusField'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { RequiredFieldsAlert } from '@/components/organisms/Form/RequiredFieldsAlert'
import { SurveyQuestion } from '@/components/organisms/SurveyQuestion/SurveyQuestion'
import { Layout } from '@/components/templates/Layout/Layout'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { getProblem, maxLengths } from '../../helpers/getProblem'
import { matchAnswers } from '../../helpers/matchAnswers'
import type { GivenAnswer } from '../../types/GivenAnswer'
import type { SurveyItem } from '../../types/SurveyItem'

export interface SurveyFormProps extends Pick<LangProps<'Surveys', 'Survey'>, 'label'> {
  /**
   * Questions are required here, though SurveyItem itself may lack them.
   */
  survey: Required<Pick<SurveyItem, 'name' | 'questions'>>
  /**
   * Matched to questions by questionId; a question without an entry has not been answered yet.
   */
  answers: GivenAnswer[]
  onAnswer: (answer: GivenAnswer) => void
  isPosting: boolean
  onSubmit: () => void
}

/**
 * Serves as the alert's code and also as the text which that code stands for, so both uses have to
 * stay the same.
 */
const missingAnswers = 'Please answer all mandatory questions as identify by an asterisk'

export const SurveyForm = ({
  survey: { name, questions },
  answers,
  onAnswer,
  isPosting,
  onSubmit,
  label,
}: SurveyFormProps) => {
  // Stays false until a submit fails, so that nobody sees errors on questions they have not
  // reached. It is not reset, and from then on errors come and go with the answers.
  const [isChecked, setIsChecked] = useState(false)
  const alert = useToggle()
  const matched = matchAnswers(questions, answers)
  // Has an entry for each question, with an empty value where nothing is wrong. The check gets all
  // the matched answers, not just the one to its own question.
  const problems = new Map(
    questions.map(question => [question.id, getProblem(question, matched)] as const),
  )
  // The first one in the order of display, which is where the focus goes after the alert.
  const invalid = questions.find(({ id }) => problems.get(id))

  // Both the button and the form itself end up here, so the checks hold for either way of
  // submitting.
  const submit = () => {
    // Keeps a second press from sending the same answers twice while the first request is running.
    if (isPosting) return
    if (!invalid) return onSubmit()
    // Shows the error at each faulty question, while the alert speaks for the form as a whole.
    setIsChecked(true)
    alert.toggleOn()
  }

  return (
    <Layout
      sideImage={<MessageIllustration />}
      topContent={
        <Title tag={TitleTag.H2} size={TitleSize.HEADLINES}>
          {name}
        </Title>
      }
      bottomBar={{
        type: BottomBarType.ACTIONS_BAR,
        position: BottomBarPosition.STATIC,
        actions: [
          getSubmitAction(
            label('submit', capitalize),
            { isValid: !invalid, isSubmitting: isPosting },
            submit,
          ),
        ],
      }}
    >
      <Form onSubmit={submit} isSending={isPosting}>
        {questions.map(
          ({ id, questionText, required, helpText, questionType, answers: choices }) => {
            // False before the first failed submit, whatever the problems are.
            const problem = isChecked && problems.get(id)
            return (
              <SurveyQuestion
                key={id}
                id={id}
                questionText={questionText}
                required={required}
                helpText={helpText}
                type={questionType}
                maxLength={maxLengths.get(questionType)}
                answers={choices}
                response={answers.find(({ questionId }) => questionId === id)?.response}
                setResponse={(questionId, response) => onAnswer({ questionId, response })}
                error={problem ? label(problem) : undefined}
              />
            )
          },
        )}
      </Form>
      <RequiredFieldsAlert
        show={alert.state}
        missingInfo={[missingAnswers]}
        msgCodes={{ [missingAnswers]: missingAnswers }}
        onDidDismiss={() => {
          // The field gets the focus only after the alert has been dismissed, as an open alert
          // would be in its way.
          alert.toggleOff()
          if (invalid) focusField(invalid.id)
        }}
        label={label}
      />
    </Layout>
  )
}

/*
 * Shows the survey question as a single choice, several choices, stars and a text that is missing.
 * One factory builds all four, and each keeps its own response.
 */
import { useState } from 'react'
import { QUESTION_TYPES } from '@/helpers/constants/QUESTION_TYPES'
import { type QuestionResponse, SurveyQuestion } from './SurveyQuestion'

/**
 * The name serves as the id too, so no two may be alike.
 */
const answers = ['Soup', 'Salad', 'Something warm'].map(name => ({ id: name, name }))

/**
 * Returns a function, as the hook has to run while the state is rendered. Giving an error also
 * makes the question required.
 */
const createState = (type: QUESTION_TYPES, questionText: string, error?: string) => () => {
  const [response, setResponse] = useState<QuestionResponse>()
  return (
    <SurveyQuestion
      id="question"
      type={type}
      questionText={questionText}
      required={error !== undefined}
      error={error}
      helpText="Nobody sees who has answered."
      answers={answers}
      response={response}
      setResponse={(_, next) => setResponse(next)}
    />
  )
}

export const gallery = {
  title: 'SurveyQuestion',
  states: {
    'One choice': createState(QUESTION_TYPES.SINGLE_CHOICE, 'What do you have for lunch?'),
    'Several choices': createState(QUESTION_TYPES.MULTIPLE_CHOICES, 'What do you like?'),
    Stars: createState(QUESTION_TYPES.RATING, 'How was your lunch?'),
    'Missing text': createState(QUESTION_TYPES.SHORT_ANSWER, 'What was best?', 'Please answer'),
  },
}

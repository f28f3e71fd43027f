import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { QUESTION_TYPES } from '../types/QUESTION_TYPES'
import type { SurveyAnswer, SurveyQuestionItem } from '../types/SurveyItem'

type Question = Omit<SurveyQuestionItem, 'id' | 'questionGroupId' | 'answers'>

interface Sample {
  id: string
  name: string
  /** How long it is still open. */
  days?: number
  questions: Record<string, (Question & { choices?: string[] })[]>
}

/** A question that everybody has to answer begins with "*". */
const ask =
  (questionType: SurveyQuestionItem['questionType']) =>
  (text: string, choices?: string[], helpText?: string) => ({
    questionType,
    questionText: text.replace('*', ''),
    required: text.startsWith('*'),
    choices,
    helpText,
  })

export const rate = ask(QUESTION_TYPES.RATING)
export const chooseOne = ask(QUESTION_TYPES.SINGLE_CHOICE)
export const chooseSome = ask(QUESTION_TYPES.MULTIPLE_CHOICES)
export const askShortly = ask(QUESTION_TYPES.SHORT_ANSWER)
export const askAtLength = ask(QUESTION_TYPES.LONG_ANSWER)

/** Makes a survey that is always open, with its questions by the names of their groups. */
export const createSurvey = ({ id, name, days, questions }: Sample): SurveyAnswer => {
  const groups = Object.entries(questions)
  return {
    id,
    name,
    expiryDate: days === undefined ? undefined : getDayAfter(days).toISOString(),
    questionGroups: groups.map(([name]) => ({ id: `${id}-${name}`, name })),
    questions: groups.flatMap(([group, list]) =>
      list.map(({ choices = [], ...question }, index) => ({
        ...question,
        id: `${id}-${group}-${index}`,
        questionGroupId: `${id}-${group}`,
        answers: choices.map((name, choice) => ({ id: choice, name })),
      })),
    ),
  }
}

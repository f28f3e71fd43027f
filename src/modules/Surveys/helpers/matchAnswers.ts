import { QUESTION_TYPES } from '@/helpers/constants/QUESTION_TYPES'
import type { GivenAnswer } from '../types/GivenAnswer'
import type { Choice, SurveyQuestionItem } from '../types/SurveyItem'

export interface MatchedAnswer {
  question: SurveyQuestionItem
  /** In the survey's order; always empty where nothing is to be chosen. */
  chosen: Choice[]
  /** In words. */
  text: string
}

const { SINGLE_CHOICE, MULTIPLE_CHOICES } = QUESTION_TYPES
const choiceTypes: number[] = [SINGLE_CHOICE, MULTIPLE_CHOICES]

/**
 * Brings answers together with the questions of today, in the order in which they were given. An
 * answer whose question or choice is gone counts as not given.
 */
export const matchAnswers = (
  questions: SurveyQuestionItem[],
  answers: GivenAnswer[],
): MatchedAnswer[] =>
  answers.flatMap(({ questionId, response }) => {
    const question = questions.find(({ id }) => id === questionId)
    if (!question) return []
    if (!choiceTypes.includes(question.questionType)) {
      return typeof response === 'string' ? { question, chosen: [], text: response } : []
    }
    const ids = [response].flat()
    const chosen = question.answers.filter(({ id }) => ids.includes(id))
    const text = chosen.map(({ name }) => name).join(':')
    return chosen.length || !ids.length ? { question, chosen, text } : []
  })

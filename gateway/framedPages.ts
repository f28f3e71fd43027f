import { encode } from 'html-entities'
import { QUESTION_TYPES } from '@/modules/Surveys/types/QUESTION_TYPES'
import type { SurveyQuestionItem } from '@/modules/Surveys/types/SurveyItem'
import { createPage } from './createPage.ts'
import { Fault } from './Fault.ts'
import { findSurvey } from './routes/Surveys.ts'

const toField = ({ id, questionText, answers, questionType }: SurveyQuestionItem) => {
  const choices =
    questionType === QUESTION_TYPES.RATING
      ? ['1', '2', '3', '4', '5']
      : answers.map(({ name }) => name)
  const type = questionType === QUESTION_TYPES.MULTIPLE_CHOICES ? 'checkbox' : 'radio'
  const fields = choices.map(
    name =>
      `<label><span><input type="${type}" name="${encode(id)}"> ${encode(name)}</span></label>`,
  )
  return `<fieldset><legend>${encode(questionText)}</legend>${fields.join('') || `<input name="${encode(id)}">`}</fieldset>`
}

const pages: Record<string, (query: URLSearchParams) => string> = {
  survey: query => {
    const survey = findSurvey(query.get('id') ?? '')
    if (!survey) throw new Fault('There is no such survey', 404)
    if (query.has('sent')) return createPage(survey.name, '<h1>Thank you</h1>')
    return createPage(
      survey.name,
      `<h1>${encode(survey.name)}</h1>
      <form>
        <input type="hidden" name="id" value="${encode(survey.id)}">
        ${survey.questions.map(toField).join('')}
        <button name="sent">Send</button>
      </form>`,
    )
  },
}

/** What the site has from others: the app shows it in a frame. */
export const createFramedPage = ({ pathname, searchParams }: URL) => {
  const create = new Map(Object.entries(pages)).get(pathname.replace('/pages/', ''))
  if (!create) throw new Fault(`There is no page ${pathname}`, 404)
  return create(searchParams)
}

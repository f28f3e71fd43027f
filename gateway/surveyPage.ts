/*
 * Builds a survey as a plain HTML form that needs no script. The `id` in the query picks the
 * survey, and an unknown one ends in a 404. The form has neither method nor action, so the browser
 * sends it as a GET to the same path: the hidden `id` finds the survey again, and `sent` brings
 * the thanks.
 */
import { encode } from 'html-entities'
import { answerKinds, type createSurvey } from '@/modules/Surveys/mockResponse/createSurvey'
import { createPage } from './createPage.ts'
import { Fault } from './Fault.ts'
import { findSurvey } from './routes/Surveys.ts'

type Question = ReturnType<typeof createSurvey>['questions'][number]

const stars = ['1', '2', '3', '4', '5']

const createField = ({ id, questionText, answers, questionType }: Question) => {
  const choices = questionType === answerKinds.stars ? stars : answers.map(({ name }) => name)
  const type = questionType === answerKinds.several ? 'checkbox' : 'radio'
  const inputs = choices.map(
    name =>
      `<label><span><input type="${type}" name="${encode(id)}"> ${encode(name)}</span></label>`,
  )
  // With no choices, the joined string is empty and therefore falsy, so the question gets a text
  // box.
  const field = inputs.join('') || `<textarea name="${encode(id)}"></textarea>`
  return `<fieldset><legend>${encode(questionText)}</legend>${field}</fieldset>`
}

/** A survey as those have it whose back end only knows its address. */
export const createSurveyPage = (query: URLSearchParams) => {
  const survey = findSurvey(query.get('id') ?? '')
  if (!survey) throw new Fault('There is no such survey', 404)
  const name = encode(survey.name)
  if (query.has('sent')) return createPage(name, '<h1>Thank you</h1>')
  return createPage(
    name,
    `<h1>${name}</h1>
    <form>
      <input type="hidden" name="id" value="${encode(survey.id)}">
      ${survey.questions.map(createField).join('')}
      <button name="sent">Send</button>
    </form>`,
  )
}

/*
 * Runs the whole module in a browser against a fake back end and checks both what people see and
 * what is sent. Most tests open a page with openModule, work through labels and roles as a person
 * would, and then compare the recorded calls or the store. The sample survey mixes kinds of
 * questions, groups and an unknown group on purpose, and tests that need less replace its
 * questions. Many steps wait for an element to come or go first, because the next step counts on
 * that page.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { runningCalls } from '@/helpers/fetch/runningCalls'
import { appHistory } from '@/helpers/navigation/appHistory'
import { settings } from '@/helpers/settings/settings'
import { store } from '@/helpers/store/store'
import { getSurveys } from '../slice'
import type { GivenAnswer } from '../types/GivenAnswer'
import Surveys from './Surveys'

const getList = 'GET /v2/survey/list'
const getOne = 'GET /v2/survey'
const post = 'POST /v2/survey'

/**
 * What is given in `more` comes last and so wins: question 4 moves from group a to group b that
 * way.
 */
const question = (id: string, questionType: number, more = {}) => ({
  id,
  questionText: `Question ${id}`,
  questionType,
  questionGroupId: 'a',
  answers: null,
  ...more,
})
/**
 * The ids are the positions, so Soup has 0. A check for a truthy id would lose just this choice.
 */
const answers = ['Soup', 'Salad', 'Fish'].map((name, id) => ({ id, name }))
const survey = {
  id: 's/1',
  name: 'Lunch',
  questionGroups: [
    { id: 'a', name: 'You' },
    { id: 'own', name: 'Auto created' },
    { id: 'b', name: 'Food' },
  ],
  questions: [
    question('4', 1, { questionGroupId: 'b' }),
    question('10', 5, { answers, required: true }),
    question('note', 1, { questionGroupId: 'own' }),
    question('file', 3),
    question('2', 4, { answers, required: true }),
    question('lost', 2, { questionGroupId: 'gone' }),
  ],
}
/**
 * The slash in the id "s/1" is encoded, so that the id stays a single part of the path until
 * decodePart restores it.
 */
const path = '/surveys/s%2F1'
const submit = page.getByRole('button', { name: 'Submit' })
const choices = (id: string) => page.getByRole('group', { name: `Question ${id}` })
const options = (id: string) => page.getByRole('radiogroup', { name: `Question ${id}` })
const getQuestions = () =>
  page
    .getByText(/^Question/)
    .elements()
    .map(({ textContent }) => textContent)

test.for([
  ['AA-BB', 'aa-bb'],
  ['aa-bb', 'AA-BB'],
])('a survey is the same as %s in the list and as %s in its details', async ([listed, id]) => {
  fakeBackEnd({
    [getList]: json([{ id: listed, name: 'Lunch' }]),
    [getOne]: json({ ...survey, id }),
  })
  await openModule(Surveys, '/surveys')
  // The first round finds the field empty and fills it. The second has to find "Bread" again,
  // which it does only if both spellings lead to the same draft.
  for (const answer of ['', 'Bread']) {
    await page.getByRole('link', { name: 'Lunch' }).click()
    await expect.element(page.getByLabelText('Question 4')).toHaveValue(answer)
    await page.getByLabelText('Question 4').fill('Bread')
    appHistory.push('/surveys')
  }
})

test('asks group by group, and sends what was answered in the order of the answers', async () => {
  const calls = fakeBackEnd({ [getOne]: json(survey), [post]: status(202) })
  await openModule(Surveys, path)
  await expect.element(page.getByText('Question lost')).toBeVisible()
  // Groups a, own and b have the positions 0, 1 and 2, and an unknown group gets 3. So 10 and 2
  // come first in the survey's own order, then 4, then lost. The question note falls out with its
  // group, and file is not shown either.
  expect(getQuestions()).toEqual(['10 *', '2 *', '4', 'lost'].map(id => `Question ${id}`))

  // Question 4 is answered first and changed last, and still leads the request below. The text for
  // lost is emptied again, so nothing is sent for it.
  await page.getByLabelText('Question 4').fill('More bread')
  await page.getByLabelText('Question lost').fill('x')
  await page.getByLabelText('Question lost').fill('')
  await options('2').getByLabelText('Soup').click()
  // Fish is picked before Soup, yet "Soup:Fish" is sent, since matchAnswers goes through the
  // choices in the order of the survey.
  await choices('10').getByLabelText('Fish').click()
  await choices('10').getByLabelText('Soup').click()
  await page.getByLabelText('Question 4').fill('Bread')
  // Whoever looks at something else meanwhile loses nothing.
  appHistory.push('/surveys')
  // Waits until the form is really gone; otherwise the text found afterwards could be that of the
  // old form.
  await expect.element(submit).not.toBeInTheDocument()
  appHistory.push(path)
  await expect.element(page.getByLabelText('Question 4')).toHaveValue('Bread')
  await submit.click()
  await expect.element(page.getByText('Thanks for completing this survey')).toBeVisible()
  expect(calls.at(-1)?.body).toEqual({
    survey: { id: 's/1', name: 'Lunch' },
    questionResponses: [
      { question: { id: '4', name: 'Question 4', type: 1 }, response: 'Bread' },
      {
        question: { id: '2', name: 'Question 2', type: 4 },
        answer: { id: 0, name: 'Soup' },
        response: 'Soup',
      },
      { question: { id: '10', name: 'Question 10', type: 5 }, response: 'Soup:Fish' },
    ],
  })
  // A leftover here or in the drafts would fill the form again when it is opened below.
  expect(store.getState().Surveys?.unsent['s/1']).toBeUndefined()
  appHistory.push(path)
  await expect.element(page.getByLabelText('Question 4')).toHaveValue('')
})

test('who goes back to the list while a survey is sent sees it leave when it has arrived', async () => {
  const held = holdAnswer()
  const surveys = [{ id: 's/1', name: 'Lunch' }]
  const short = { ...survey, questions: [question('4', 1)] }
  // The answer to the post is held back, which leaves time to change pages while it is running.
  fakeBackEnd({ [getList]: json(surveys), [getOne]: json(short), [post]: held.answer })
  await openModule(Surveys, '/surveys')
  const link = page.getByRole('link', { name: 'Lunch' })
  await link.click()
  await page.getByLabelText('Question 4').fill('Bread')
  await submit.click()
  // A correction would not arrive any more.
  await expect.element(page.getByLabelText('Question 4')).toBeDisabled()
  appHistory.push('/surveys')
  await expect.element(link).toBeVisible()
  // The first loading of the list has to be over before the back end changes. Otherwise the empty
  // list could come from that one and not from the reload after the sending.
  await expect.poll(() => runningCalls.of(getSurveys)).toEqual([])
  fakeBackEnd({ [getList]: json([]) })
  // The answer arrives while the list is shown, so SurveyContainer loads the list again instead of
  // going to the success page.
  held.send(new Response(null, { status: 202 }))
  await expect.element(link).not.toBeInTheDocument()
})

test('what is no longer asked or offered counts as not answered', async () => {
  const calls = fakeBackEnd({ [getOne]: json(survey), [post]: status(202) })
  await openModule(Surveys, path)
  await expect.element(submit).toBeVisible()
  // The first answer has no question any more and the second no choice with the id 7, so both drop
  // out. Of the third, 7 is left out and 2, Fish, remains.
  const unsent: GivenAnswer[] = [
    { questionId: 'gone', response: 'x' },
    { questionId: '2', response: 7 },
    { questionId: '10', response: [2, 7] },
  ]
  appHistory.push('/surveys/success')
  await expect.element(submit).not.toBeInTheDocument()
  // Fills `unsent` without any request. There is no draft for this survey, so the form opens with
  // these answers.
  store.dispatch({ type: 'SURVEY_POSTING', id: 's/1', answers: unsent })
  appHistory.push(path)
  await submit.click()
  await page.getByRole('button', { name: 'Ok' }).click()
  // Question 10 stands first but still has Fish, so the required question 2 is the one that blocks
  // and gets the focus.
  await expect.element(options('2').getByLabelText('Soup')).toHaveFocus()
  await expect.element(page.getByText('Please answer this question.')).toBeVisible()

  await options('2').getByLabelText('Salad').click()
  await submit.click()
  await expect.poll(() => calls.at(-1)?.name).toBe(post)
  // Salad takes the place that the answer to 2 already had, ahead of the one to 10.
  expect(calls.at(-1)?.body).toMatchObject({
    questionResponses: [{ response: 'Salad' }, { response: 'Fish' }],
  })
})

test('a required choice that was taken back blocks the form, an optional one is sent as none', async () => {
  const questions = [question('1', 5, { answers, required: true }), question('2', 5, { answers })]
  const calls = fakeBackEnd({ [getOne]: json({ ...survey, questions }), [post]: status(500) })
  await openModule(Surveys, path)
  // The second click takes Soup back. That leaves the required question 1 without an answer, while
  // for question 2 having nothing chosen is itself an answer and goes out as an empty text.
  for (const id of ['1', '2']) {
    await choices(id).getByLabelText('Soup').click()
    await choices(id).getByLabelText('Soup').click()
  }
  await submit.click()
  await page.getByRole('button', { name: 'Ok' }).click()
  await choices('1').getByLabelText('Fish').click()
  // Keeps the error of the expected failure out of the output.
  vi.spyOn(console, 'error').mockReturnValue()
  await submit.click()
  await expect.poll(() => appHistory.location.pathname).toBe('/failed')
  expect(calls.at(-1)?.body).toMatchObject({
    questionResponses: [{ response: 'Fish' }, { response: '' }],
  })
  // The failure page was pushed on top of the form, so one step back shows the form with what was
  // chosen.
  appHistory.goBack()
  await expect.element(choices('1').getByLabelText('Fish')).toBeChecked()
})

test.for([
  ['choices', 5, 'group'],
  ['options', 4, 'radiogroup'],
  ['a text', 1, 'textbox'],
  ['stars', 9, 'group'],
] as const)(
  'who listens hears the question of %s, and what is wrong with the answer, whatever its id is',
  async ([, type, role]) => {
    // Attributes such as aria-describedby take ids separated by spaces, so an id with a space in
    // it would be read as two and the field would lose its description.
    const questions = [question('my lunch', type, { answers, required: true })]
    fakeBackEnd({ [getOne]: json({ ...survey, questions }) })
    await openModule(Surveys, path)
    const field = page.getByRole(role, { name: 'Question my lunch' })
    await expect.element(field).toBeVisible()
    await submit.click()
    await page.getByRole('button', { name: 'Ok' }).click()
    await expect
      .element(field)
      .toHaveAccessibleDescription(expect.stringContaining('Please answer this question.'))
  },
)

test('lists the surveys of each site, and keeps what is known of them', async () => {
  // A time without a zone is read as local time, so the day shown is the 9th wherever the test
  // runs.
  const list = [
    { id: 's/1', name: 'Lunch', expiryDate: new Date('2027-03-09T12:00').toISOString() },
    { id: '0', name: 'Desks', expiryDate: null },
  ]
  const calls = fakeBackEnd({ [getOne]: json(survey), [getList]: json(list) })
  const { enterSite } = await openModule(Surveys, path)
  await expect.element(submit).toBeVisible()
  appHistory.push('/surveys')
  await expect.element(page.getByText('surveys for the site Haldenvoss Campus')).toBeVisible()
  const items = page.getByRole('main').getByRole('listitem')
  await expect.element(items.first()).toHaveTextContent('LunchAvailable until: Tue, Mar 09, 2027')
  await expect.element(items.last()).toHaveTextContent(/^Desks(See more)?$/)
  // The list came after the details and has no questions, so they must have survived it. Of the
  // six, note and file are not kept.
  expect(store.getState().Surveys?.data['s/1']?.questions).toHaveLength(4)

  fakeBackEnd({ [getList]: json([]) })
  enterSite('Camp')
  await expect.element(page.getByText('Your selection did not return any result.')).toBeVisible()
  // From here on the back end gives nothing but failures, so the link and the questions can only
  // come from what was kept of the first site.
  fakeBackEnd({}, status(500))
  enterSite('Haldenvoss Campus')
  await page.getByRole('link', { name: 'Lunch' }).click()
  await expect.element(page.getByText('Question 10')).toBeVisible()
  expect(calls.map(({ name }) => name)).toEqual([getOne, getList])
})

// A case holds the brand, the history state, what the survey has in addition, the one call
// expected and the address shown, where undefined means the page for what does not exist.
test.for([
  ['Pirex', undefined, { surveyUrl: 'https://a.example/1' }, getOne, 'https://a.example/1'],
  ['Pirex', { surveyUrl: 'https://b.example/2' }, {}, getOne, 'https://b.example/2'],
  ['Pirex', { surveyUrl: 'javascript:alert()' }, { questions: null }, getOne, undefined],
  ['Rudozuzer', undefined, { surveyUrl: 'https://a.example/1' }, getList, 'https://a.example/1'],
  ['Rudozuzer', undefined, {}, getList, undefined],
] as const)(
  '%s, opened with %j, shows the page of %j',
  async ([brand, state, more, call, address]) => {
    settings.APP_NAME = brand
    const calls = fakeBackEnd({
      [getOne]: json({ ...survey, ...more }),
      [getList]: json([{ id: 's/1', name: 'Lunch', ...more }]),
    })
    // Starts on a page that loads nothing, so the only call recorded is that of the survey, and
    // the push can bring the state along.
    await openModule(Surveys, '/surveys/success')
    appHistory.push(path, state)
    if (address) await expect.element(page.getByTitle('Survey')).toHaveAttribute('src', address)
    else await expect.element(page.getByText('does not exist')).toBeVisible()
    expect(calls.map(({ name }) => name)).toEqual([call])
  },
)

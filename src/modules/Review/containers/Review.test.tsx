/*
 * Runs the whole module in a browser against a faked back end, from the opened path to the
 * requests sent. The tests follow a review through validation, failure, return and success, and
 * check which site and subject it is sent for. Each fakeBackEnd call sets the replies for what
 * follows and returns the list of calls it received, which the assertions read.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import Review from './Review'

const form = '/review/facility/1'
const getQuestions = 'GET /v1/locations/feedback'
const submit = 'POST /v1/locations/feedback/submit'
/**
 * The ids are out of order, so that the sorting of the sent answers shows. The type of question 6
 * has no field, so it must be missing from what is sent. There is no surveyType, which makes the
 * form fall back on the one derived from the path.
 */
const survey = {
  surveyId: 4,
  surveyTypeId: 'Outlet',
  questions: [
    { surveyQuestionId: 9, questionText: 'Lunch?', questionType: 'Emoji' },
    { surveyQuestionId: 7, questionText: 'Staff?', questionType: 'CountableSlider' },
    { surveyQuestionId: 8, questionText: 'Ideas?', questionType: 'FullText' },
    { surveyQuestionId: 6, questionText: 'Colour?', questionType: 'Stars1to5' },
  ],
}
/**
 * Stars are radio buttons named by their number.
 */
const star = (name: string) => page.getByRole('radio', { name })
const submitButton = page.getByRole('button', { name: 'Submit' })
const anonymously = page.getByRole('checkbox', { name: 'Send anonymously' })
const email = page.getByRole('textbox', { name: 'Your email address' })

// Covers the initial values: the slider is sent as '5' and the text as an empty string, while the
// stars have to be chosen first. The encoded %7B1%7D in the path must arrive as '{1}'.
test('an untouched form asks for its stars, and sends what stands in all other fields', async () => {
  const calls = fakeBackEnd({ [getQuestions]: json(survey), [submit]: status(204) })
  await openModule(
    Review,
    '/review/facility/%7B1%7D?referer=%2Ffacilities&redirectedFrom=Facilities',
  )
  await expect.element(page.getByText('Staff? 5/10')).toBeVisible()
  await submitButton.click()
  await expect.element(star('1')).toHaveFocus()
  await expect.element(page.getByText('Some information is missing')).toBeVisible()

  await star('4').click()
  await submitButton.click()
  // The button's text comes from redirectedFrom and its target from referer, both carried over
  // from the form's address.
  await page.getByRole('button', { name: 'Go to Facilities' }).click()
  expect(appHistory.location.pathname).toBe('/facilities')
  // The first call has no body, so its query is compared instead. The answers come in the order 7,
  // 8, 9, although the survey lists 9, 7, 8.
  expect(calls.map(({ query, body }) => body ?? query)).toEqual([
    { siteId: 'Haldenvoss Campus', surveyType: 'Outlet' },
    {
      surveyId: 4,
      surveyType: 'Outlet',
      siteId: 'Haldenvoss Campus',
      facilityId: '{1}',
      menuId: null,
      foodItemId: null,
      questionResponses: [
        { surveyQuestionId: 7, questionType: 'CountableSlider', answer: '5' },
        { surveyQuestionId: 8, questionType: 'FullText', answer: '' },
        { surveyQuestionId: 9, questionType: 'Emoji', answer: '4' },
      ],
      contacts: { email: '' },
    },
  ])
})

// The submission gets a 503, after which the stored review has to survive the error page. Opening
// another path must then start from the initial state.
test('who comes back after a failure finds the review as it was; the next one begins anew', async () => {
  const calls = fakeBackEnd({ [getQuestions]: json(survey) }, status(503))
  await openModule(Review, form)
  await star('2').click()
  await page.getByLabelText('Ideas?').fill('More soup')
  // A new review is anonymous, so this click turns that off and brings up the email field.
  await anonymously.click()
  await email.fill('ada')
  await submitButton.click()
  await expect.element(email).toHaveFocus()
  await expect.element(page.getByText('Invalid email format')).toBeVisible()
  await email.fill('ada+lunch@site.info')
  await submitButton.click()
  await expect.poll(() => appHistory.location.pathname).toBe('/error')

  appHistory.goBack()
  await expect.element(star('2')).toBeChecked()
  await expect.element(page.getByLabelText('Ideas?')).toHaveValue('More soup')
  await expect.element(anonymously).not.toBeChecked()
  await expect.element(email).toHaveValue('ada+lunch@site.info')
  expect(calls.at(-2)?.body).toMatchObject({ contacts: { email: 'ada+lunch@site.info' } })

  appHistory.push('/review/success')
  appHistory.goBack()
  await expect.element(page.getByLabelText('Ideas?')).toHaveValue('More soup')

  // Another path means another review: the answers are gone, and it is anonymous again, which
  // hides the email field.
  appHistory.push('/review/Outlet/2')
  await expect.element(star('2')).not.toBeChecked()
  await expect.element(anonymously).toBeChecked()
  await expect.element(email).not.toBeInTheDocument()
})

test('a dish has questions of its own, and never those of a restaurant', async () => {
  fakeBackEnd({ [getQuestions]: json(survey) })
  await openModule(Review, form)
  await expect.element(page.getByText('Lunch?')).toBeVisible()
  // From here the questions cannot be loaded, so anything still on the page would be left over
  // from the restaurant.
  fakeBackEnd({}, status(500))
  appHistory.push('/review/menuItem/1/20/300')
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect.element(retry).toBeVisible()
  expect(page.getByText('Lunch?').query()).toBeNull()

  // Without questions, and being anonymous, the form has nothing invalid and can be submitted at
  // once.
  const questions = json({ surveyId: 5, questions: [] })
  const calls = fakeBackEnd({ [getQuestions]: questions, [submit]: json({}) })
  await retry.click()
  await submitButton.click()
  await expect.element(page.getByRole('button', { name: 'Go to Home' })).toBeVisible()
  expect(calls[0]?.query).toMatchObject({ surveyType: 'FoodItem' })
  // The ids from the path are sent as numbers, unlike the facility's id, which stays a string.
  expect(calls[1]?.body).toMatchObject({ surveyType: 'FoodItem', menuId: 20, foodItemId: 300 })
})

test('a review goes to the site of its subject, wherever its author is by now', async () => {
  const calls = fakeBackEnd({ [getQuestions]: json(survey), [submit]: json({}) })
  const { enterSite } = await openModule(Review, '/review/facility/7')
  await star('4').click()
  // Changes the user's site after the review was opened; the site stored with the review must win.
  enterSite('Camp')
  await submitButton.click()
  await expect.element(page.getByRole('button', { name: 'Go to Home' })).toBeVisible()
  expect(calls.map(({ query, body }) => Object(body ?? query).siteId)).toEqual(
    calls.map(() => 'Haldenvoss Campus'),
  )
})

// The origin is a known one, so the button is there, but its target falls back on the home path.
test('a path that is none of the app leads home from the thank-you page', async () => {
  fakeBackEnd({})
  await openModule(Review, '/review/success?referer=%2F%2Fevil.example&redirectedFrom=Feedback')
  await page.getByRole('button', { name: 'Go to Feedback' }).click()
  expect(appHistory.location.pathname).toBe('/home')

  // Here the referer is a valid path but the origin is an inherited property name, so just the
  // home button remains.
  appHistory.push('/review/success?referer=%2Ffaq&redirectedFrom=constructor')
  await expect.element(page.getByRole('button', { name: 'Go to Home' })).toBeVisible()
  expect(page.getByRole('main').getByRole('button').elements()).toHaveLength(1)
})

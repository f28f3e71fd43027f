/*
 * Takes one survey through the browser, from the list to the thank-you page, with a scripted
 * survey as the answer of the gateway. The test first submits too early, then loses the page to a
 * reload, then has its first sending refused. What was typed has to outlive each of these. At the
 * end, the recorded calls show whether both sendings said the same.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const post = 'POST /v2/survey'

/**
 * The position becomes the id, so Yes is 0, No is 1 and Maybe is 2.
 */
const choices = ['Yes', 'No', 'Maybe'].map((name, id) => ({ id, name }))
const ask = (id: string, questionType: number, questionText: string, required = true) => ({
  id,
  questionText,
  questionType,
  questionGroupId: 'all',
  required,
  answers: choices,
})
/**
 * Two questions share the text "Again?", so only their ids tell the answers apart. The ids run
 * downwards, so that an order by id would differ from the order of the page.
 */
const survey = {
  id: 'lunch-at-le-ponton',
  name: 'Lunch at Le Ponton',
  questionGroups: [{ id: 'all', name: 'All' }],
  questions: [
    ask('9', 9, 'How was it?'),
    ask('8', 4, 'Again?'),
    ask('7', 4, 'Again?'),
    ask('6', 5, 'With whom?'),
    ask('5', 1, 'Which dish?', false),
    ask('4', 2, 'What else?'),
  ],
}

test('A survey is answered, and sent at the second try, with all that was said before a reload', async ({
  page,
  gateway,
}) => {
  // The reloads ask for the survey again, so one scripted answer would not be enough.
  await gateway.script({ call: 'GET /v2/survey', body: survey, times: 'always' })
  await signIn(page, await gateway.addUser(), '/surveys')
  await page.getByRole('link', { name: 'Lunch at Le Ponton' }).click()
  const dish = page.getByLabel('Which dish?')
  const submit = page.getByRole('button', { name: 'Submit' })
  const again = page.getByRole('radiogroup', { name: 'Again?' })

  await page.getByLabel('What else?').fill('Nothing')
  // These are 43 characters where 40 are allowed: the field takes them and the counter shows the
  // excess.
  await dish.fill('The soup with everything that was left over')
  await expect(page.getByText('43 / 40')).toBeVisible()
  await page.getByRole('radio', { name: '4' }).check()
  await again.first().getByLabel('Yes').check()
  await again.last().getByLabel('No').check()
  await expect(again.first().getByLabel('Yes')).toBeChecked()
  await submit.click()
  await page.getByRole('alertdialog').getByRole('button', { name: 'Ok' }).click()
  // Only "With whom?" is both required and still unanswered, hence one message.
  await expect(page.getByText('Please answer this question.')).toHaveCount(1)

  await page.reload()
  await page.goBack()
  await page.goForward()
  await page.getByRole('group', { name: 'With whom?' }).getByLabel('Maybe').check()
  await page.getByRole('group', { name: 'With whom?' }).getByLabel('Yes').check()
  await dish.fill('The soup')
  // Without `times`, the script is used up by one call, and the second submit gets through.
  await gateway.script({ call: post, status: 500 })
  await submit.click()
  await expect(page).toHaveURL('/failed')

  await page.goBack()
  await page.reload()
  await expect(dish).toHaveValue('The soup')
  await submit.click()
  await expect(page.getByText('Thanks for completing this survey')).toBeVisible()
  const [refused, taken] = await gateway.getCalls(post)
  expect(taken?.body).toEqual(refused?.body)
  // The responses stand in the order in which the questions were first answered: 4, 5, 9, 8, 7, 6.
  // Correcting the dish later doesn't move it. Within one answer the order of the choices counts:
  // Maybe was checked before Yes, and still it is "Yes:Maybe".
  expect(taken?.body).toMatchObject({
    questionResponses: [
      { question: { id: '4' }, response: 'Nothing' },
      { question: { id: '5' }, response: 'The soup' },
      { question: { id: '9' }, response: '4' },
      { question: { id: '8' }, response: 'Yes' },
      { question: { id: '7' }, response: 'No' },
      { question: { id: '6' }, response: 'Yes:Maybe' },
    ],
  })
})

/*
 * Taps through sentences and compares what is on the page after each step. The helper renders a
 * sentence with the shared options and returns readers and actions for the tests; the last test
 * renders for itself because it needs answers from the start.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { FillInTheBlanks } from './FillInTheBlanks'

const options = [
  [
    { value: 'praise', label: 'Praise' },
    { value: 'complaint', label: 'Complaint' },
  ],
  [{ value: 'food', label: 'Food' }],
]

const renderSentence = async (sentence: string) => {
  const handleChange = vi.fn()
  const page = await render(
    <FillInTheBlanks sentence={sentence} options={options} handleChange={handleChange} />,
  )
  // The first text is the sentence, the second the choices run together; a finished sentence
  // leaves just one.
  const getTexts = () => [...page.container.children].map(({ textContent }) => textContent)
  const tap = (name: string) => page.getByRole('button', { name }).click()
  return { handleChange, getTexts, tap }
}

test('asks for one blank after the other, and again for the one that is tapped', async () => {
  const { handleChange, getTexts, tap } = await renderSentence('A {0} about {1}, please')
  expect(getTexts()).toEqual(['A ', 'PraiseComplaint'])
  await tap('Complaint')
  // The text after blank 1 stays hidden while that blank is asked for.
  expect(getTexts()).toEqual(['A Complaint about ', 'Food'])
  await tap('Food')
  expect(getTexts()).toEqual(['A Complaint about Food, please'])
  await tap('Complaint')
  // Blank 0 is open again, but blank 1 keeps its answer, so the sentence is cut after "Food".
  expect(getTexts()).toEqual(['A Complaint about Food', 'PraiseComplaint'])
  await tap('Praise')
  // The next blank is asked for again even though it has an answer.
  expect(getTexts()).toEqual(['A Praise about Food', 'Food'])
  // Tapping an answer to reopen it reports nothing; the three calls come from choices.
  expect(handleChange.mock.calls).toEqual([
    [0, 'complaint'],
    [1, 'food'],
    [0, 'praise'],
  ])
})

test('asks in the order of the numbers, whatever order a language puts the blanks in', async () => {
  const { getTexts, tap } = await renderSentence('About {1}: a {0}')
  // Blank 1 stands first but is still empty, hence the gap before the colon.
  expect(getTexts()).toEqual(['About : a ', 'PraiseComplaint'])
  await tap('Praise')
  expect(getTexts()).toEqual(['About : a Praise', 'Food'])
  await tap('Food')
  expect(getTexts()).toEqual(['About Food: a Praise'])
})

test('begins where an answer is missing; one that is given elsewhere can only be read', async () => {
  const page = await render(
    <FillInTheBlanks
      sentence="On {0} about {1}"
      options={{ 1: options[1] }}
      selectedOptions={{ 0: { value: 'Monday' } }}
      handleChange={() => {}}
    />,
  )
  await expect.element(page.getByText('On Monday about')).toBeVisible()
  expect(
    page
      .getByRole('button')
      .elements()
      .map(({ textContent }) => textContent),
  ).toEqual(['Food'])
})

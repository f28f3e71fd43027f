/*
 * Runs the accordion in a real browser, as its styles decide what a closed section hides. One test
 * clicks through the rule for several open sections, the other goes by keyboard and measures the
 * height.
 */
import { expect, test } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import '@/components/styles/global.css'
import { Accordion } from './Accordion'

/**
 * Each answer is a link, so a closed section that still took the focus would be noticed.
 */
const sections = ['a', 'b', 'c'].map(id => ({
  id,
  title: `Question ${id}`,
  content: <a href={`#${id}`}>Answer {id}</a>,
}))

// Both start with a open. A click on b turns ['a'] into ['b'], or into ['a', 'b'] where several
// are allowed.
test.each([
  [false, ['b']],
  [true, ['a', 'b']],
])('with several open allowed: %s, a second one leaves %s open', async (isAllowed, open) => {
  const page = await render(
    <Accordion
      sections={sections}
      allowMultipleSectionOpen={isAllowed}
      defaultOpenedSections={['a']}
    />,
  )
  await page.getByRole('button', { name: 'Question b' }).click()
  for (const { id } of sections) {
    const answer = page.getByText(`Answer ${id}`)
    if (open.includes(id)) await expect.element(answer).toBeVisible()
    else await expect.element(answer).not.toBeVisible()
  }
  await page.getByRole('button', { name: 'Question b' }).click()
  await expect.element(page.getByText('Answer b')).not.toBeVisible()
})

test('opens by keyboard, and closed content takes neither room nor focus', async () => {
  const page = await render(<Accordion sections={sections} />)
  const closedHeight = page.container.clientHeight
  // The second Tab reaches Question b only because the link in the closed first answer is skipped.
  await userEvent.keyboard('{Tab}{Tab}{Enter}')
  await expect.element(page.getByRole('button', { expanded: true })).toHaveFocus()
  await expect.element(page.getByText('Answer b')).toBeVisible()
  await userEvent.keyboard(' ')
  await expect.element(page.getByText('Answer b')).not.toBeVisible()
  expect(page.container.clientHeight).toBe(closedHeight)
  // From Question b, closed again, the focus must pass over its link to Question c.
  await userEvent.keyboard('{Tab}')
  await expect.element(page.getByRole('button', { name: 'Question c' })).toHaveFocus()
})

/*
 * Renders one chat three times, with no messages, then two, then three, and checks that the
 * placeholder gives way to the list.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { Chat } from './Chat'

const write = (message: string) => ({ author: 'Ada', date: '08:21', message })

test('shows all messages of a minute, and says when there are none', async () => {
  const page = await render(<Chat title="Nothing yet" />)
  await expect.element(page.getByText('Nothing yet')).toBeVisible()

  await page.rerender(<Chat title="Nothing yet" messages={[write('One'), write('Two')]} />)
  // "Zero" comes in front and shifts the others: "One" moves from index 0 to 1, so items keyed by
  // index must take new texts.
  await page.rerender(
    <Chat title="Nothing yet" messages={[write('Zero'), write('One'), write('Two')]} />,
  )
  const messages = page.getByRole('listitem').elements()
  expect(messages.map(({ lastChild }) => lastChild?.textContent)).toEqual(['Zero', 'One', 'Two'])
  await expect.element(page.getByText('Nothing yet')).not.toBeInTheDocument()
})

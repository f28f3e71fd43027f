/*
 * Types past the limit and back, then sets a new value from outside, to check the field's
 * validity, its spoken counter and what onChange gets.
 */
import '@/components/styles/variables.css'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Textarea } from './Textarea'

test('keeps a text that is too long, and says so until it is shortened', async () => {
  const onChange = vi.fn()
  const page = await render(<Textarea label="Note" maxlength={5} onChange={onChange} />)
  const field = page.getByLabelText('Note')

  // Six characters against a limit of five: the full stop is kept, and only the state changes.
  await userEvent.type(field, 'Lobby.')
  await expect.element(field).toBeInvalid()
  await expect.element(field).toHaveAccessibleDescription('6 / 5')
  await userEvent.keyboard('{Backspace}')
  await expect.element(field).toBeValid()
  expect(onChange).toHaveBeenLastCalledWith('Lobby')

  await page.rerender(<Textarea label="Note" maxlength={5} value="Hall" />)
  await expect.element(field).toHaveValue('Hall')
})

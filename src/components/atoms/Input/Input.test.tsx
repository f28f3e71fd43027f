/*
 * Runs the field in a real browser, with a small owner that holds its value, and checks what a
 * user meets: the buttons that come with a value, where the focus goes, and what a screen reader
 * is told.
 */
import { useState } from 'react'
import { expect, test } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Input, type InputProps } from './Input'
import { InputType } from './InputType'

const Field = ({ value: start, ...props }: InputProps) => {
  const [value, setValue] = useState(start)
  // The props come last, so a test can replace the label; `value` has been taken out of them and
  // stays with the state.
  return <Input inputLabel="Secret" value={value} onInputChange={setValue} {...props} />
}

test('a password can be shown once there is one', async () => {
  const page = await render(<Field inputType={InputType.PASSWORD} />)
  const field = page.getByLabelText('Secret')
  await expect.element(field).toHaveAttribute('type', 'password')
  // Both the clear button and the eye need a value, so an empty field has no button at all.
  expect(page.getByRole('button').elements()).toHaveLength(0)

  await userEvent.type(field, 'a')
  await page.getByRole('button', { name: 'Show input text icon' }).click()
  await expect.element(field).toHaveAttribute('type', 'text')
  // The press must not take the focus: `FieldButton` cancels the mouse-down that would move it.
  await expect.element(field).toHaveFocus()

  await page.getByRole('button', { name: 'Hide input text icon' }).click()
  await expect.element(field).toHaveAttribute('type', 'password')
})

test('clearing empties the field and leads back to it', async () => {
  const page = await render(<Field value="LIS-0417" />)
  await page.getByRole('button', { name: 'clear' }).click()
  await expect.element(page.getByLabelText('Secret')).toHaveValue('')
  // The field was not focused before, so this focus comes from `clear` itself.
  await expect.element(page.getByLabelText('Secret')).toHaveFocus()
})

test('a screen reader hears what is wrong, and the note', async () => {
  const page = await render(<Field hasError statusMessage="Too short" inputMsg="Ask the desk" />)
  const field = page.getByLabelText('Secret')
  await expect.element(field).toBeInvalid()
  // The order follows the ids in `aria-describedby`: first the status, then the note.
  await expect.element(field).toHaveAccessibleDescription('Too short Ask the desk')
})

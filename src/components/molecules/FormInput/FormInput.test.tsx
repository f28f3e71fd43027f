/*
 * Drives a small contact form with real typing to check when errors appear, where the focus goes
 * and which values are accepted. The first test sends the form, first with the required email
 * missing and then complete. The table after it fills one field at a time and reads its
 * description.
 */
import { useForm } from 'react-hook-form'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Form } from '@/components/organisms/Form/Form'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { EmailInput } from './EmailInput'
import { FormInput } from './FormInput'
import { PhoneInput } from './PhoneInput'

/**
 * Shared by all tests here; the exact call count holds because only the first test sends the form.
 */
const onSend = vi.fn()

const ContactForm = withModuleLang()(({ label }: LangProps) => {
  const { control, handleSubmit } = useForm({
    mode: 'onChange',
    defaultValues: { name: 'Ines', email: '', phone: '' },
  })
  const bind = { control, labelFunc: label }
  return (
    <Form onSubmit={handleSubmit(values => onSend(values))}>
      <FormInput control={control} name="name" inputLabel="Name" rules={{ required: true }} />
      <EmailInput {...bind} name="email" inputLabel="Work email" required />
      <PhoneInput {...bind} name="phone" inputLabel="Phone" />
    </Form>
  )
})

test('is filled and sent by keyboard alone, and leads to the first wrong field', async () => {
  const page = await render(<ContactForm />)
  const email = page.getByLabelText('Work email *')
  // The required email is empty already, but its error stays hidden until the field is changed or
  // the form is sent.
  await expect.element(email).toBeValid()

  // Name has a value, so the email is the first field that fails and gets the focus.
  await userEvent.type(page.getByLabelText('Name *'), '{Enter}')
  await expect.element(email).toHaveFocus()
  await expect.element(email).toHaveAccessibleDescription('Work email is required')
  expect(onSend).not.toHaveBeenCalled()

  // Typing goes on in the email field, where the failed attempt left the focus. The phone number
  // has separators and must arrive as typed.
  await userEvent.keyboard('ines@harbour.example{Tab}+351 (21) 555.0142{Enter}')
  await expect.element(email).toBeValid()
  await vi.waitFor(() =>
    expect(onSend).toHaveBeenCalledExactlyOnceWith({
      name: 'Ines',
      email: 'ines@harbour.example',
      phone: '+351 (21) 555.0142',
    }),
  )
})

const emailError = 'Enter a valid email address'
const phoneError = 'Enter a valid phone number'
// An empty message means that the value is accepted. Six digits are enough for a phone and five
// are not; "555-0142" has seven, but the hyphen lies outside the pattern's range from the blank to
// "+".
test.each([
  ['Work email *', 'a@b.pt', ''],
  ['Work email *', 'a@b.p', emailError],
  ['Work email *', 'a@harbour', emailError],
  ['Work email *', 'a b@harbour.pt', emailError],
  ['Work email *', 'a@harbour,city.pt', emailError],
  ['Phone', '555014', ''],
  ['Phone', '55501', phoneError],
  ['Phone', '555-0142', phoneError],
])('%s: "%s" is answered by "%s"', async (name, value, message) => {
  const page = await render(<ContactForm />)
  const field = page.getByLabelText(name)
  await userEvent.fill(field, value)
  await expect.element(field).toHaveValue(value)
  await expect.element(field).toHaveAccessibleDescription(message)
})

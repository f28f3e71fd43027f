/*
 * Covers sending a form by keyboard in a browser, and the plain function that lists missing
 * fields.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { checkRequiredFields } from './checkRequiredFields'
import { Form } from './Form'

test('Enter in a field sends the form, whatever the browser thinks of its values', async () => {
  const onSubmit = vi.fn()
  // With two text fields, browsers send on Enter only if the form has a submit button, so this
  // relies on the hidden one in Form.
  const page = await render(
    <Form onSubmit={onSubmit}>
      <input type="email" aria-label="Email" required />
      <input aria-label="Name" />
    </Form>,
  )
  // "nobody" is no valid email address; without noValidate the browser would hold the submit back.
  await userEvent.type(page.getByLabelText('Email'), 'nobody{Enter}')
  expect(onSubmit).toHaveBeenCalledOnce()
})

test('names the fields that are missing, in the order of their checks', () => {
  // The field that passes stands between two that fail, so the result shows both the filtering and
  // the order.
  const checks = { subject: () => false, place: () => true, comment: () => false }
  expect(checkRequiredFields(checks)).toEqual({
    isValid: false,
    missingInfo: ['subject', 'comment'],
  })
  expect(checkRequiredFields({ place: () => true })).toEqual({ isValid: true, missingInfo: [] })
})

/*
 * Checks how the select and its form keep each other informed: which options the page hears of,
 * what is sent, and when an error shows. Both tests render the same required field and differ in
 * the country it starts with.
 */
import { useForm } from 'react-hook-form'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Form } from '@/components/organisms/Form/Form'
import { FormSelect } from './FormSelect'

const onSend = vi.fn()
/**
 * Shared by both tests, while the first one counts its calls from the start.
 */
const onChange = vi.fn()

const Page = ({ country }: { country: string }) => {
  // Without a mode, the form validates on sending first, not on each change.
  const { control, handleSubmit } = useForm({ defaultValues: { country } })
  const options = [
    { value: 'pt', label: 'Portugal' },
    { value: 'fr', label: 'France' },
  ]
  return (
    <Form onSubmit={handleSubmit(values => onSend(values))}>
      <FormSelect
        control={control}
        name="country"
        label="Country"
        rules={{ required: 'Country is required' }}
        options={options}
        onChange={onChange}
      />
      <button type="submit">Send</button>
    </Form>
  )
}

test('reports the option that the field starts with, and each choice again once it is in the field', async () => {
  const page = await render(<Page country="pt" />)
  expect(onChange.mock.calls).toEqual([[{ value: 'pt', label: 'Portugal' }]])

  await userEvent.selectOptions(page.getByLabelText('Country *'), 'France')
  const france = [{ value: 'fr', label: 'France' }]
  // The first call comes from the choice itself, the second from the effect that runs once the
  // field's value has changed.
  expect(onChange.mock.calls.slice(1)).toEqual([france, france])

  await page.getByRole('button').click()
  await vi.waitFor(() => expect(onSend).toHaveBeenCalledExactlyOnceWith({ country: 'fr' }))
})

test('says what is wrong only once the form was sent, and takes the focus then', async () => {
  // An empty country matches neither option, so nothing is reported on mount and the field stays
  // empty.
  const page = await render(<Page country="" />)
  const field = page.getByLabelText('Country *')
  await expect.element(field).toBeValid()

  await page.getByRole('button').click()
  await expect.element(field).toHaveFocus()
  await expect.element(field).toHaveAccessibleDescription('Country is required')
})

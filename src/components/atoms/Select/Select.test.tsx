import '@/components/styles/variables.css'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { highlightOptionLabel } from './highlightOptionLabel'
import { Select } from './Select'

const options = [
  { value: '7', label: 'Seventh (east) floor' },
  { value: '8', label: 'Eighth floor' },
]

test.each([
  ['a number', 7, 'Seventh (east) floor'],
  ['a whole option, listed or not', { value: '1', label: 'Lobby' }, 'Lobby'],
  ['a value that no option has', '9', 'Please select'],
  ['nothing', undefined, 'Please select'],
])('shows the option of %s', async (_, value, shown) => {
  const page = await render(
    <Select label="Floor" placeholder="Please select" options={options} value={value} />,
  )
  await expect.element(page.getByLabelText('Floor')).toHaveDisplayValue(shown)
})

test('reports the chosen option', async () => {
  const onChange = vi.fn()
  const page = await render(<Select label="Floor" options={options} onChange={onChange} />)
  await userEvent.selectOptions(page.getByLabelText('Floor'), 'Eighth floor')
  expect(onChange).toHaveBeenCalledExactlyOnceWith(options[1])
})

test('finds options by what is typed, to the letter, and marks it', async () => {
  const onChange = vi.fn()
  const onInputChange = vi.fn()
  const page = await render(
    <Select
      label="Floor"
      options={options}
      formatOptionLabel={highlightOptionLabel}
      onInputChange={onInputChange}
      onChange={onChange}
    />,
  )
  const search = page.getByRole('combobox', { name: 'Floor' })
  await expect.element(search).toHaveAttribute('type', 'text')
  await userEvent.type(search, '(EAST')
  expect(onInputChange).toHaveBeenLastCalledWith('(EAST')
  await expect.element(page.getByText('(east', { exact: true })).toBeVisible()
  expect(page.getByRole('option').elements()).toHaveLength(1)

  await userEvent.keyboard('{Enter}')
  expect(onChange).toHaveBeenCalledExactlyOnceWith(options[0])
})

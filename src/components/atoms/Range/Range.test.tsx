import '@/components/styles/variables.css'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Range } from './Range'

test('moves one knob', async () => {
  const onChange = vi.fn()
  const page = await render(
    <Range
      aria-label="Score"
      min={1}
      max={5}
      value={3}
      customMinLabel="Poor"
      onChange={onChange}
    />,
  )
  await expect.element(page.getByText('Poor')).toBeVisible()
  await expect.element(page.getByText('5')).toBeVisible()
  await userEvent.tab()
  await userEvent.keyboard('{ArrowRight}')
  expect(onChange).toHaveBeenCalledExactlyOnceWith(4)
  await expect.element(page.getByRole('slider')).toHaveValue('4')
})

test('two knobs give a range, also when one passes the other', async () => {
  const onChange = vi.fn()
  const value = { lower: 4, upper: 5 }
  await render(<Range isDualKnobs aria-label="Price" max={9} value={value} onChange={onChange} />)
  await userEvent.tab()
  await userEvent.keyboard('{ArrowRight}{ArrowRight}')
  expect(onChange).toHaveBeenLastCalledWith({ lower: 5, upper: 6 })
})

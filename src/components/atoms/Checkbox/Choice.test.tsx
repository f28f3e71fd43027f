/*
 * Checks, for check boxes and radio buttons, how the user's choice and the page's `checked` get
 * along: the click shows at once, and the prop counts only when its value changes.
 */
import '@/components/styles/variables.css'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Radio } from '@/components/atoms/Radio/Radio'
import { Checkbox } from './Checkbox'

test('a check box keeps what the user chose until the page says something new', async () => {
  const onClick = vi.fn()
  const page = await render(<Checkbox inputLabel="Lunch" value={7} onClick={onClick} />)
  const box = page.getByRole('checkbox', { name: 'Lunch' })

  await page.getByText('Lunch').click()
  expect(onClick).toHaveBeenCalledExactlyOnceWith(expect.anything(), { value: 7, checked: true })
  // `checked` was false by default and is false again, so nothing changed and the user's tick
  // stays.
  await page.rerender(<Checkbox inputLabel="Lunch" checked={false} />)
  await expect.element(box).toBeChecked()

  await page.rerender(<Checkbox inputLabel="Lunch" checked />)
  // The box has the focus from the click on its label, so the space bar unticks it.
  await userEvent.keyboard(' ')
  await expect.element(box).not.toBeChecked()
  // The prop was already true when the user unticked the box. It has to go to false and back to
  // true to tick it again.
  await page.rerender(<Checkbox inputLabel="Lunch" checked={false} />)
  await page.rerender(<Checkbox inputLabel="Lunch" checked />)
  await expect.element(box).toBeChecked()
})

test('a radio button stays chosen until another of its group is', async () => {
  const onClick = vi.fn()
  const page = await render(
    <div style={{ display: 'grid', gap: '2rem' }}>
      <Radio name="floor" value="1" aria-label="First" onClick={onClick} />
      <Radio name="floor" value="2" aria-label="Second" checked />
    </div>,
  )
  const first = page.getByLabelText('First')
  await first.click()
  // A second click on a chosen radio button doesn't clear it, and still reports `checked: true`.
  await first.click()
  expect(onClick).toHaveBeenLastCalledWith(expect.anything(), { value: '1', checked: true })
  await expect.element(first).toBeChecked()
  await expect.element(page.getByLabelText('Second')).not.toBeChecked()

  await userEvent.keyboard('{ArrowDown}')
  await expect.element(page.getByLabelText('Second')).toBeChecked()
})

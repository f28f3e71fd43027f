import '@/components/styles/variables.css'
import { expect, test, vi } from 'vitest'
import { cdp, userEvent } from 'vitest/browser'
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

test('a finger moves the knob alone, so that scrolling past changes nothing', async () => {
  const touch = (enabled: boolean) => cdp().send('Emulation.setTouchEmulationEnabled', { enabled })
  await touch(true)
  const page = await render(<Range value={50} onChange={vi.fn()} />)
  const slider = page.getByRole('slider').element()
  const { x, y, width, height } = slider.getBoundingClientRect()
  const isHit = (place: number) =>
    document.elementFromPoint(x + width * place, y + height / 2) === slider
  expect([0.25, 0.5, 0.75].map(isHit)).toEqual([false, true, false])
  await touch(false)
  expect(isHit(0.25)).toBe(true)
})

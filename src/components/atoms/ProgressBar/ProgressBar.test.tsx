import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { ProgressBar } from './ProgressBar'

test.each([
  [{ value: 3, max: 10 }, '3/10', '30%'],
  [{ value: 12, max: 10 }, '12/12', '100%'],
  [{ value: -2 }, '0/1', '0%'],
  [{ value: 0, max: 0 }, '0/0', '0%'],
])('%j is shown as %s', async (props, label, width) => {
  const { container } = await render(<ProgressBar {...props} />)
  expect(container).toHaveTextContent(label)
  expect(container.querySelector<HTMLElement>('[style]')?.style.width).toBe(width)
})

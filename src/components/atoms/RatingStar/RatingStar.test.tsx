import '@/components/styles/variables.css'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { RatingStar } from './RatingStar'

test('reports the chosen star and shows what the page makes of it', async () => {
  const onChange = vi.fn()
  const rating = { groupName: 'lunch', question: 'Lunch', required: true, onChange }
  const page = await render(<RatingStar {...rating} value={3} />)
  await expect.element(page.getByRole('group', { name: 'Lunch *' })).toBeVisible()
  expect(page.getByRole('radio').elements()).toHaveLength(5)

  await page.getByRole('radio', { name: '3' }).click()
  await userEvent.keyboard('{ArrowRight}')
  expect(onChange).toHaveBeenCalledExactlyOnceWith(4)
  await expect.element(page.getByRole('radio', { name: '3' })).toBeChecked()
})

/*
 * Cuts the searchable field off over the browser's debugging protocol and checks that Select still
 * works as a native select, handing the whole option to onChange.
 */
import '@/components/styles/variables.css'
import { expect, test, vi } from 'vitest'
import { cdp, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { Select } from './Select'

test("is the browser's own where its search field can't be loaded", async () => {
  await cdp().send('Network.enable')
  // Comes before the render, because a module that had already loaded would not be requested
  // again.
  await cdp().send('Network.setBlockedURLs', { urls: ['*/SearchableSelect.tsx*'] })
  const onChange = vi.fn()
  const options = [{ value: '7', label: 'Seventh floor' }]
  const page = await render(
    <Select label="Floor" options={options} onChange={onChange} onInputChange={() => {}} />,
  )
  await expect(import('./SearchableSelect')).rejects.toThrow()
  await userEvent.selectOptions(page.getByLabelText('Floor'), 'Seventh floor')
  expect(onChange).toHaveBeenCalledExactlyOnceWith(options[0])
  await cdp().send('Network.setBlockedURLs', { urls: [] })
})

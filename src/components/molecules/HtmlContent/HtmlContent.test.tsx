/*
 * Renders HTML with a script handler and a link, and checks that the handler stays silent.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { device } from '@/helpers/device/device'
import { HtmlContent } from './HtmlContent'

test('runs nothing, and opens its links beside the app', async () => {
  const open = vi.spyOn(device, 'openSystemView').mockResolvedValue()
  const page = await render(
    <HtmlContent>
      {`<img src="" onerror="document.title = 'taken over'"><a href="https://law.example/1"><b>Law</b></a>`}
    </HtmlContent>,
  )
  // The tap lands on the bold text inside the link, not on the link itself.
  await page.getByText('Law').click()
  expect(open).toHaveBeenCalledWith('https://law.example/1', '_blank', expect.anything())
  expect(document.title).not.toBe('taken over')
})

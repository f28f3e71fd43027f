/*
 * Checks which addresses get a frame: an https one does, while a script and an empty text leave
 * only the titled page.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { SampleStore } from '@/components/gallery/SampleStore'
import { PageWithIframe } from './PageWithIframe'

test.each([
  ['https://survey.invalid/7', 1],
  ['javascript:alert(1)', 0],
  ['', 0],
])('frames web addresses alone: %j', async (iFrameUrl, frames) => {
  const { container } = await render(<PageWithIframe title="Survey" iFrameUrl={iFrameUrl} />, {
    wrapper: SampleStore,
  })
  // Once the heading is there the page has been rendered, so a count of zero frames means
  // something.
  await expect.element(page.getByRole('heading')).toHaveTextContent('Survey')
  expect(container.querySelectorAll('iframe')).toHaveLength(frames)
})

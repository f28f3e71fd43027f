/*
 * Checks StoredImage against a faked back end: which kinds of content it can show, when it falls
 * back, and when it asks at all. An image counts as shown once its natural width is 1, since that
 * stays 0 until the browser has decoded it.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { fakeImage } from '@/helpers/images/fakeImage'
import { StoredImage } from './StoredImage'

const pixel = 'R0lGODlhAQABAAAAACH5BAEAAAAALAAAAAABAAEAAAIBTAA7'
/**
 * Unescaped in a data address, the # would start a fragment and cut the markup off.
 */
const drawing =
  '<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1"><text>50 % #1</text></svg>'

test.for([
  ['an address', 'image/gif', pixel],
  ['bare content', 'application/octet-stream', pixel],
  ['markup', 'image/svg+xml', btoa(drawing)],
] as const)('shows an image that comes as %s', async ([, mimeType, content]) => {
  fakeImage(mimeType, content)
  const { container } = await render(<StoredImage id="campus" fallback="Nothing" />)
  await expect.poll(() => container.querySelector('img')?.naturalWidth).toBe(1)
})

test.for([
  ['there is none', '', ''],
  ['it is damaged', 'image/svg+xml', '%'],
] as const)('gives way to something else where %s', async ([, mimeType, content]) => {
  fakeImage(mimeType, content)
  const { container } = await render(<StoredImage id="campus" fallback="Nothing" />)
  await expect.element(container).toHaveTextContent('Nothing')
})

test('shows what has an address of its own without asking the back end', async () => {
  const getImage = fakeImage()
  const address = 'https://pictures.example/canteen.jpg'
  const { container } = await render(<StoredImage id={address} />)
  expect(container.querySelector('img')?.src).toBe(address)
  expect(getImage).not.toHaveBeenCalled()
})

test('is asked for when one comes near to it', async () => {
  const getImage = fakeImage('image/gif', pixel)
  const { container } = await render(
    <div style={{ paddingTop: '300vh' }}>
      <StoredImage id="campus" />
    </div>,
  )
  // Gives the observer time to report; checked at once, the missing call would prove nothing.
  await new Promise(resolve => setTimeout(resolve, 100))
  expect(getImage).not.toHaveBeenCalled()
  // This jump may count as rushing past, in which case whenNear tries again after 150 ms. Hence
  // the poll.
  window.scrollTo(0, document.body.scrollHeight)
  await expect.poll(() => container.querySelector('img')?.naturalWidth).toBe(1)
})

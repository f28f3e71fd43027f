/*
 * Feeds `ServiceIcon` with fake images and checks what ends up in the page. The sanitizer is
 * imported here as well, though the icon loads it on demand, so it is ready when a drawing comes.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import '@/helpers/html/sanitizeSvg'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { fakeImage } from '@/helpers/images/fakeImage'
import { configureStore } from '@/helpers/store/store'
import { session } from '@/helpers/tokens/session'
import type { NavService } from './NavService'
import { ServiceIcon } from './ServiceIcon'

const pixel = 'R0lGODlhAQABAAAAACH5BAEAAAAALAAAAAABAAEAAAIBTAA7'
const faq: NavService = {
  id: 'faq',
  name: 'Faq',
  navigation: { name: 'Questions', isEnabled: true, orderIndex: 1 },
}

/**
 * Loaded images are kept by session and id, so a test that reused an id would get the image of an
 * earlier one.
 */
const show = (imageId: string) =>
  render(<ServiceIcon service={{ ...faq, navigation: { ...faq.navigation, imageId } }} />)

test('a drawing of the site takes the place of the usual one, without what could run', async () => {
  const drawing =
    '<svg width="64" height="64" onload="alert(1)"><script>alert(1)</script><circle r="9"/></svg>'
  fakeImage('image/svg+xml', btoa(drawing))
  const { container } = await show('drawing')
  await expect.poll(() => container.innerHTML).toContain('<circle r="9">')
  expect(container.innerHTML).toContain('viewBox="0 0 64 64"')
  expect(container.innerHTML).not.toContain('alert')
})

test.each(['image/gif', 'application/octet-stream'])(
  'any other image is a picture: %s',
  async type => {
    fakeImage(type, pixel)
    const { container } = await show(type)
    // `naturalWidth` stays 0 until the browser has decoded the picture, so 1 proves that the data
    // URL works.
    await expect.poll(() => container.querySelector('img')?.naturalWidth).toBe(1)
  },
)

test('without an image the usual drawing stays', async () => {
  fakeImage()
  const { container } = await show('missing')
  expect(container.querySelector('svg')).toBeInTheDocument()
})

test('a picture that a former user did not get any more comes for the next one', async () => {
  // This promise never settles and stays in the cache under the session's key. Only a new session
  // makes the same id load again.
  provideFakeCore({ getImage: () => () => new Promise(() => {}) })
  configureStore()
  await show('lobby')
  session.end()
  fakeImage('image/gif', pixel)
  const { container } = await show('lobby')
  await expect.poll(() => container.querySelector('img')).not.toBeNull()
})

import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import '@/helpers/html/sanitizeSvg'
import { loadImage } from '@/helpers/images/loadImage'
import { session } from '@/helpers/tokens/session'
import type { NavService } from './NavService'
import { ServiceIcon } from './ServiceIcon'

vi.mock('@/helpers/images/loadImage', () => ({ loadImage: vi.fn() }))

const pixel = 'R0lGODlhAQABAAAAACH5BAEAAAAALAAAAAABAAEAAAIBTAA7'
const faq: NavService = {
  id: 'faq',
  name: 'Faq',
  navigation: { name: 'Questions', isEnabled: true, orderIndex: 1 },
}

const show = (imageId: string, image: string | false) => {
  vi.mocked(loadImage).mockResolvedValue(image)
  return render(<ServiceIcon service={{ ...faq, navigation: { ...faq.navigation, imageId } }} />)
}

test('a drawing of the site takes the place of the usual one, without what could run', async () => {
  const { container } = await show(
    'drawing',
    '<svg width="64" height="64" onload="alert(1)"><script>alert(1)</script><circle r="9"/></svg>',
  )
  await expect.poll(() => container.innerHTML).toContain('<circle r="9">')
  expect(container.innerHTML).toContain('viewBox="0 0 64 64"')
  expect(container.innerHTML).not.toContain('alert')
})

test.each([pixel, `data:image/gif;base64,${pixel}`])(
  'any other image is a picture',
  async image => {
    const { container } = await show(image, image)
    await expect.poll(() => container.querySelector('img')?.naturalWidth).toBe(1)
  },
)

test('without an image the usual drawing stays', async () => {
  const { container } = await show('missing', false)
  expect(container.querySelector('svg')).toBeInTheDocument()
})

test('a picture that a former user did not get any more comes for the next one', async () => {
  const showLobby = () =>
    render(
      <ServiceIcon service={{ ...faq, navigation: { ...faq.navigation, imageId: 'lobby' } }} />,
    )
  vi.mocked(loadImage).mockReturnValue(new Promise(() => {}))
  await showLobby()
  session.end()
  vi.mocked(loadImage).mockResolvedValue(pixel)
  const { container } = await showLobby()
  await expect.poll(() => container.querySelector('img')).not.toBeNull()
})

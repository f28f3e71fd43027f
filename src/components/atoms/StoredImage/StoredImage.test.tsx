import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { loadImage } from '@/helpers/images/loadImage'
import { StoredImage } from './StoredImage'

vi.mock('@/helpers/images/loadImage', () => ({ loadImage: vi.fn() }))

const pixel = 'R0lGODlhAQABAAAAACH5BAEAAAAALAAAAAABAAEAAAIBTAA7'

test.for([
  ['an address', `data:image/gif;base64,${pixel}`],
  ['bare content', pixel],
  [
    'markup',
    '<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1"><text>50 % #1</text></svg>',
  ],
])('shows an image that comes as %s', async ([, image]) => {
  vi.mocked(loadImage).mockResolvedValue(image ?? false)
  const { container } = await render(<StoredImage id="campus" fallback="Nothing" />)
  await expect.poll(() => container.querySelector('img')?.naturalWidth).toBe(1)
})

test.for([
  ['there is none', () => Promise.resolve(false as const)],
  ['it is damaged', () => Promise.reject(new Error('Damaged'))],
] as const)('gives way to something else where %s', async ([, load]) => {
  vi.mocked(loadImage).mockImplementation(load)
  const { container } = await render(<StoredImage id="campus" fallback="Nothing" />)
  await expect.element(container).toHaveTextContent('Nothing')
})

test('shows what has an address of its own without asking the back end', async () => {
  vi.mocked(loadImage).mockClear()
  const address = 'https://pictures.example/canteen.jpg'
  const { container } = await render(<StoredImage id={address} />)
  expect(container.querySelector('img')?.src).toBe(address)
  expect(loadImage).not.toHaveBeenCalled()
})

test('is asked for when one comes near to it', async () => {
  vi.mocked(loadImage).mockClear().mockResolvedValue(pixel)
  const { container } = await render(
    <div style={{ paddingTop: '300vh' }}>
      <StoredImage id="campus" />
    </div>,
  )
  await new Promise(resolve => setTimeout(resolve, 100))
  expect(loadImage).not.toHaveBeenCalled()
  window.scrollTo(0, document.body.scrollHeight)
  await expect.poll(() => container.querySelector('img')?.naturalWidth).toBe(1)
})

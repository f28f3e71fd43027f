/*
 * Renders icons in a browser and reads the svg's attributes, covering createIcon's sizes, title
 * and shared drawing, then the names that withAccessibleIcon adds.
 */
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { createIcon } from './createIcon'
import { withAccessibleIcon } from './withAccessibleIcon'

const getSvg = (container: HTMLElement) => container.querySelector('svg') as SVGSVGElement

test('an icon has its own size, a title when it is given one, and builds its shapes once', async () => {
  const getLines = vi.fn(() => 'M0 0h9')
  const Icon = createIcon({
    box: [18, 21],
    // A getter instead of a plain string lets the spy count how often the drawing is read.
    get lines() {
      return getLines()
    },
  })
  const { container, rerender } = await render(<Icon />)
  const svg = getSvg(container)
  expect(svg.querySelector('title')).toBeNull()
  // Sixteen units make one rem: 18 / 16 = 1.125 and 21 / 16 = 1.3125.
  expect([...svg.attributes].map(({ name, value }) => `${name}=${value}`)).toEqual(
    expect.arrayContaining([
      'width=1.125rem',
      'height=1.3125rem',
      'viewBox=0 0 18 21',
      'fill=none',
    ]),
  )
  // Taken after the first render, so the later check is about no further reads, whatever this
  // number is.
  const reads = getLines.mock.calls.length

  await rerender(
    <>
      <Icon title="Close" titleId="c1" width={100} />
      <Icon />
    </>,
  )
  const titled = getSvg(container)
  expect(titled.firstElementChild).toMatchObject({
    tagName: 'title',
    id: 'c1',
    textContent: 'Close',
  })
  expect(titled.getAttribute('aria-labelledby')).toBe('c1')
  // Props are spread after the default size and so replace it, while the viewBox keeps the grid.
  expect(titled.getAttribute('width')).toBe('100')
  expect(titled.getAttribute('viewBox')).toBe('0 0 18 21')
  expect(getLines).toHaveBeenCalledTimes(reads)
})

const AccessibleIcon = withAccessibleIcon(createIcon({ lines: 'M0 0h9' }))

// Without a name the icon is hidden; an explicit aria-hidden wins even when there is a title.
test.each([
  [{ title: 'See more' }, 'See more', null],
  [{ 'aria-label': 'collapse' }, 'collapse', null],
  [{}, null, 'true'],
  [{ title: 'See more', 'aria-hidden': true }, 'See more', 'true'],
])('an accessible icon with %j has the name %j', async (props, name, isHidden) => {
  const { container } = await render(<AccessibleIcon {...props} />)
  const svg = getSvg(container)
  expect(svg.getAttribute('aria-label')).toBe(name)
  expect(svg.getAttribute('aria-hidden')).toBe(isHidden)
})

/*
 * Runs the map against the real script in a browser: loading it after a failure, sharing it
 * between maps, clicks on markers, and the fit to markers. Markers are found by their titles.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { settings } from '@/helpers/settings/settings'
import { getUserLocationMarkerIcon } from './getUserLocationMarkerIcon'
import { Map } from './Map'

const london = { latitude: 51.5, longitude: -0.12 }
const paris = { latitude: 48.85, longitude: 2.35 }
/**
 * Only London has `data`, so only London can be clicked.
 */
const places = [
  { coordinates: london, icon: getUserLocationMarkerIcon(), title: 'London', data: 'tea' },
  { coordinates: paris, icon: getUserLocationMarkerIcon(), title: 'Paris' },
]
/**
 * The middle of a marker's lower edge, measured from the corner of the viewport, taken as the spot
 * where it stands.
 */
const getPoint = (title: string) => {
  const { left, width, bottom } = page.getByTitle(title).element().getBoundingClientRect()
  return { x: left + width / 2, y: bottom }
}

test('a map whose script could not be loaded tries again', async () => {
  const { GOOGLE_MAPS_SCRIPT } = settings
  settings.GOOGLE_MAPS_SCRIPT = '/nowhere.js'
  await render(<Map center={london} markers={places} />)
  await expect.element(page.getByRole('alert')).toBeVisible()
  // Must be back before the retry, which would otherwise ask for the missing file again.
  settings.GOOGLE_MAPS_SCRIPT = GOOGLE_MAPS_SCRIPT
  await page.getByRole('button', { name: 'Retry' }).click()
  await expect.element(page.getByTitle('London')).toBeInTheDocument()
})

test('maps share one script, and a click hands over what the marker stands for', async () => {
  const onMarkerClick = vi.fn()
  await render(
    <>
      <Map height={200} center={paris} />
      <Map height={200} center={london} markers={places} onMarkerClick={onMarkerClick} />
    </>,
  )
  await page.getByTitle('London').click()
  expect(onMarkerClick.mock.calls).toEqual([['tea']])
  // Without `data` the marker gets no click handler and is set as not clickable.
  await expect.element(page.getByTitle('Paris')).toBeDisabled()
  expect(document.querySelectorAll('script[src*=maps]')).toHaveLength(1)
})

test('shows all markers, also those that come later', async () => {
  const { container, rerender } = await render(
    <Map height={300} center={london} markers={places.slice(0, 1)} fitMapToMarkers />,
  )
  // Paris shows only if the map is fitted anew: at the default zoom of 12 the world is 256 × 4096
  // pixels wide, so 300 pixels span about 0.1 degrees, and Paris lies 2.65 degrees further south.
  await rerender(<Map height={300} center={london} markers={places} fitMapToMarkers />)
  await expect.element(page.getByTitle('Paris')).toBeInTheDocument()
  const { width, height } = container.getBoundingClientRect()
  for (const { title } of places) {
    const { x, y } = getPoint(title)
    expect(x > 0 && x < width && y > 0 && y < height, title).toBe(true)
  }
})

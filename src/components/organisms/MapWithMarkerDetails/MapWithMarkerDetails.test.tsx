/*
 * Clicks through the markers in a real browser and checks the tile, the images and the hint below
 * the map. Then it swaps the list of sites to see what becomes of the choice.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { MapWithMarkerDetails } from './MapWithMarkerDetails'

const toMarker = (id: string, index: number) => ({
  id,
  icon: '/own.svg',
  coordinates: { latitude: 51.5, longitude: -0.12 + index / 50 },
  data: { id, title: id, description: `Opening hours of ${id}` },
})

const SitesMap = ({ sites }: { sites: string[] }) => (
  <MapWithMarkerDetails
    label={key => key}
    center={{ latitude: 51.5, longitude: -0.12 }}
    activeMarkerIcon="/chosen.svg"
    geolocation={false}
    markers={sites.map(toMarker)}
  />
)

const getImage = (name: string) =>
  page.getByRole('button', { name }).element().querySelector('img')?.getAttribute('src')

test('the chosen marker is marked and shows its tile, for as long as it is there', async () => {
  const { rerender } = await render(<SitesMap sites={['Campus', 'Hospital']} />)
  const hint = page.getByText('Ref: Geolocation disabled')
  await expect.element(hint).toBeVisible()

  // Two clicks in a row show that a new choice replaces the old one.
  await page.getByRole('button', { name: 'Campus' }).click()
  await page.getByRole('button', { name: 'Hospital' }).click()
  await expect.element(page.getByText('Opening hours of Hospital')).toBeVisible()
  expect(page.getByText('Opening hours of Campus').query()).toBeNull()
  expect([getImage('Campus'), getImage('Hospital')]).toEqual(['/own.svg', '/chosen.svg'])

  // Each render makes new marker objects, so the choice lasts only because it is kept as an id.
  await rerender(<SitesMap sites={['Depot', 'Hospital']} />)
  await expect.element(page.getByRole('button', { name: 'Depot' })).toBeInTheDocument()
  expect(getImage('Hospital')).toBe('/chosen.svg')

  // The stored id now fits no marker, which brings the hint back in place of the tile.
  await rerender(<SitesMap sites={['Depot']} />)
  await expect.element(hint).toBeVisible()
})

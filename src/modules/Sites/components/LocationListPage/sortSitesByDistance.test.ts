/*
 * Checks the order that sortSitesByDistance gives around a point close to the date line.
 */
import { expect, test } from 'vitest'
import { sortSitesByDistance } from './sortSitesByDistance'

const place = (name: string, latitude?: number, longitude = 0) => ({
  id: name,
  name,
  geoCoordinates: latitude === undefined ? undefined : { latitude, longitude },
})

// Samoa's longitude differs from the user's by 351.9 in plain numbers but by 8.1 degrees across
// the date line. The two without a place tie, and keep their order.
test('the nearest site comes first, also across the date line; those without a place come last', () => {
  const sites = [
    place('nowhere'),
    place('London', 51.5, -0.12),
    place('Fiji', -17.7, 178),
    place('Samoa', -13.8, -172),
    place('elsewhere'),
  ]
  const names = sortSitesByDistance(sites, { latitude: -16, longitude: 179.9 }).map(
    ({ name }) => name,
  )
  expect(names).toEqual(['Fiji', 'Samoa', 'London', 'nowhere', 'elsewhere'])
})

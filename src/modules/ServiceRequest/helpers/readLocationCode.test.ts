/*
 * Checks which codes name a site, a building and a room.
 */
import { expect, test } from 'vitest'
import { readLocationCode } from './readLocationCode'

const sites = [{ name: 'Old North Campus' }, { name: 'North Harbour' }]

// Both sites contain "north", so the first one wins. Rows without a name expect undefined.
test.for([
  ['NORTH-B-12-204', 'Old North Campus', 'B-12', '204'],
  ['harbour-B-12-204-a', 'North Harbour', 'B-12', '204-a'],
  ['South-B-12-204'],
  ['North-B-12'],
  ['https://any.example'],
])('%s names %s, %s, %s', ([code = '', name, buildingText, roomText]) => {
  expect(readLocationCode(code, sites)).toEqual(name && { site: { name }, buildingText, roomText })
})

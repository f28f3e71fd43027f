/*
 * Runs the whole module in a browser against a fake back end: from marker to tile to details, with
 * unknown ids, failed answers and a change of site. Each test sets up its answers before it opens
 * the module, and some swap them midway to tell a later request from the first one.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { supplierMap } from '../mockResponse/supplierMap'
import Suppliers from './Suppliers'

const getSuppliers = 'GET /v1/locations/suppliers'
const marker = (name: string) => page.getByRole('button', { name })
const farm = 'Ferme des Trois Saules'
const bakery = 'Boulangerie Marchetti'

test('a marker shows its tile, and that leads to the details', async () => {
  fakeBackEnd({ [getSuppliers]: json(supplierMap) })
  await openModule(Suppliers, '/suppliers')
  await marker(bakery).click()
  // Both address lines are joined by a space, and the town follows after a comma.
  await expect
    .element(page.getByText('8 rue du Four Cour intérieure, 69100 Villeurbanne'))
    .toBeVisible()
  await page.getByRole('link', { name: bakery }).click()
  // The id in the path is latitude 45.7719 followed directly by longitude 4.8902.
  expect(appHistory.location.pathname).toBe('/suppliers/45.77194.8902/details')
  await expect.element(page.getByRole('heading', { name: bakery })).toBeVisible()
  await expect.element(page.getByText('www.marchetti.example')).toBeVisible()
})

test('an unknown supplier leads to the list, and not back to itself', async () => {
  fakeBackEnd({ [getSuppliers]: json(supplierMap) })
  await openModule(Suppliers, '/suppliers/12/details')
  await expect.element(marker(farm)).toBeInTheDocument()
  expect(appHistory.location.pathname).toBe('/suppliers')
})

// A longitude of 0 passes the schema but counts as no map, so it must lead to the same message as
// a 500.
test.for([
  ['a failure', status(500)],
  ['an answer without a place', json({ ...supplierMap, longitude: 0 })],
] as const)('after %s, "Reload" brings the map', async ([, answer]) => {
  fakeBackEnd({ [getSuppliers]: answer })
  await openModule(Suppliers, '/suppliers')
  await expect.element(page.getByText('We did not find any supplier.')).toBeVisible()
  // Swapped before the click, so that the map can only come from the request that "Reload" sends.
  fakeBackEnd({ [getSuppliers]: json(supplierMap) })
  await page.getByRole('button', { name: 'Reload' }).click()
  await expect.element(marker(farm)).toBeInTheDocument()
})

test('the map of a site is never shown at another, nor after a failure there', async () => {
  fakeBackEnd({ [getSuppliers]: json(supplierMap) })
  const { enterSite } = await openModule(Suppliers, '/suppliers')
  await expect.element(marker(farm)).toBeInTheDocument()
  // The second site gets no map, so a marker seen there could only be left over from the first.
  fakeBackEnd({}, status(500))
  enterSite('Camp')
  await expect.element(page.getByText('We did not find any supplier.')).toBeVisible()
  // This looks just once and does not wait, so it has to come after the message is visible.
  expect(marker(farm).query()).toBeNull()
})

/*
 * Runs the whole module against a fake back end. It checks that reports stay with their own site,
 * and that answers without a usable address lead to the message and from there home.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import Occupancy from './Occupancy'

const getUrl = 'GET /v1/locations/occupancy'
const frame = page.getByTitle('Occupancy')
const button = (name: string) => page.getByRole('button', { name })

test('the report of one site is never shown at another, and stays when it can’t be asked for', async () => {
  fakeBackEnd({ [getUrl]: json({ url: 'https://a.example/campus' }) })
  const { enterSite } = await openModule(Occupancy, '/occupancy')
  await expect.element(frame).toHaveAttribute('src', 'https://a.example/campus')
  // From here on each request fails, so a frame that shows up later can only come from what was
  // stored before.
  fakeBackEnd({}, status(500))
  enterSite('Camp')
  // Waiting for the button first makes sure that the failure has been drawn; only then does the
  // absence of the frame mean something.
  await expect.element(button('Retry')).toBeVisible()
  await expect.element(frame).not.toBeInTheDocument()
  enterSite('Haldenvoss Campus')
  await expect.element(frame).toBeVisible()
})

// `test.for` passes each row as one argument, hence the destructuring; the first entry only
// completes the title.
test.for([
  ['no content', status(204)],
  ['no address', json({})],
  ['the address of a script', json({ url: 'javascript:alert()' })],
] as const)('a site whose answer has %s leads home', async ([, answer]) => {
  fakeBackEnd({ [getUrl]: answer })
  await openModule(Occupancy, '/occupancy')
  await expect.element(page.getByText('Missing Occupancy content')).toBeVisible()
  await expect.element(frame).not.toBeInTheDocument()
  await button('Navigate to home page').click()
  expect(appHistory.location.pathname).toBe('/')
})

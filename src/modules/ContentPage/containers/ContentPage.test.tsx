/*
 * Opens the module in a browser against a fake back end and checks what a visitor gets: the map
 * link, the text, the way home from unknown paths, and a clean change from one page to the next.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import ContentPage from './ContentPage'

const getPage = 'GET /v2/site/contentpage'
/**
 * The space and the ampersand in the id show that the path gets decoded before the page is looked
 * up.
 */
const safety = { id: 'Safety & first aid', name: 'Smith & Sons', markdown: 'Call **4400**' }

const open = (path: string) => openModule(ContentPage, path, { pages: [safety.id, 'Parking'] })
const openSafety = () => open('/content_page/Safety%20%26%20first%20aid')

const geoCoordinates = { latitude: 59.9, longitude: 10.7 }
const byAddress = { z: '17', address: 'Quay 4, Oslo', q: 'Smith & Sons' }
const byPosition = { z: '19', ll: '59.9,10.7', q: 'Smith & Sons' }

// The first case has both a street and coordinates, and the street wins. "Quay 4Oslo" has no space
// because each line is an element of its own.
test.for([
  [{ addressLine1: 'Quay 4', addressCity: 'Oslo', geoCoordinates }, 'Quay 4Oslo', byAddress],
  [{ addressCity: 'Oslo', geoCoordinates }, 'Oslo', byPosition],
  [{ geoCoordinates }, 'Map', byPosition],
] as const)('%j leads to the place on a map', async ([place, text, query]) => {
  fakeBackEnd({ [getPage]: json({ ...safety, ...place }) })
  await openSafety()
  const link = page.getByRole('main').getByRole('link')
  await expect.element(link).toHaveTextContent(text)
  const { searchParams } = new URL(link.element().getAttribute('href') ?? '')
  expect(Object.fromEntries(searchParams)).toEqual(query)
})

// The HTML only switches the text on: "4400" stands in the markdown alone.
test.for([
  ['', 0],
  ['<p>', 1],
])(
  'with the HTML "%s" a page has %i texts, and no place without a street',
  async ([html, count]) => {
    const calls = fakeBackEnd({
      [getPage]: json({ ...safety, markdownHtml: html, addressCity: 'Oslo' }),
    })
    await openSafety()
    await expect.element(page.getByRole('heading', { name: 'Smith & Sons' })).toBeVisible()
    await expect.poll(() => page.getByText('4400').elements().length).toBe(count)
    expect(page.getByText('Oslo').query()).toBeNull()
    // Exactly one request was made, with the decoded id.
    expect(calls.map(({ query }) => query.id)).toEqual([safety.id])
  },
)

// No name, an unknown name, and a known name with one part too many.
test.for(['/content_page', '/content_page/Sauna', '/content_page/Parking/1'])(
  '%s, which is no page, leads home',
  async path => {
    fakeBackEnd({})
    await open(path)
    await expect.poll(() => appHistory.location.pathname).toBe('/')
  },
)

test('nothing of one page is left on the next, which can be asked for again', async () => {
  // Keeps the expected failure out of the test output.
  vi.spyOn(console, 'error').mockReturnValue()
  fakeBackEnd({ [getPage]: json({ ...safety, contentImageId: 'stairs' }) })
  await openSafety()
  await expect.element(page.getByRole('heading', { name: 'Smith & Sons' })).toBeVisible()
  // From here on requests fail, so the second page can't load and anything left of the first would
  // show.
  fakeBackEnd({}, status(500))
  appHistory.push('/content_page/Parking')
  await expect.element(page.getByRole('button', { name: 'Retry' })).toBeVisible()
  expect(page.getByText('Smith & Sons').query()).toBeNull()
})

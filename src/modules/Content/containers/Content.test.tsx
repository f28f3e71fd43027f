/*
 * Runs the news pages and the home page carousels in a browser against a faked back end. Each test
 * sets up its answers before it opens the module, since rendering is what starts the requests. The
 * checks look mostly at what the reader sees, and in places at the recorded calls, the location or
 * the store. Expectations that depend on an answer or a new render are polled.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { device } from '@/helpers/device/device'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { appHistory } from '@/helpers/navigation/appHistory'
import { settings } from '@/helpers/settings/settings'
import { store } from '@/helpers/store/store'
import Widget from '../components/Widget/index'
import Content from './Content'

const getHome = 'GET /v2/content/homepage'
const getOne = 'GET /v2/content'

/**
 * One item of each category, with dates in three forms: ISO, a written-out local format and a text
 * that is no date. The first item's markup contains an image whose error handler would change the
 * document title if it ran.
 */
const contents = [
  {
    id: '1',
    title: 'Relax at noon',
    type: 'Normal',
    details: '<p>Yoga <b>for all</b></p><img src="" onerror="document.title = \'taken over\'">',
    publishedDate: new Date('2022-08-05T14:54').toISOString(),
    images: null,
  },
  { id: '2', title: 'Summer party', type: 'Featured', publishedDate: '8/5/2022 2:54:00 PM' },
  { id: '3', title: 'Relaxing prices', type: 'Promotional', publishedDate: 'soon' },
]
const item = (name: string) => page.getByRole('listitem').filter({ hasText: name })
/**
 * Skips H1 headings and keeps document order, so comparing the result with an array checks the
 * order too.
 */
const getTitles = () =>
  page
    .getByRole('heading')
    .elements()
    .filter(({ tagName }) => tagName !== 'H1')
    .map(({ textContent }) => textContent)
const button = (name: string) => page.getByRole('button', { name })

test('who goes to another site goes on reading what is open', async () => {
  const details = '<p>Bring a mat</p>'
  const calls = fakeBackEnd({
    [getHome]: json({ contents }),
    [getOne]: json({ ...contents[0], details }),
  })
  const { enterSite } = await openModule(Content, '/content')
  await page.getByRole('link', { name: 'Relax at noon' }).click()
  // Only the answer says it. One that comes after the change of the site is asked for again.
  await expect.element(page.getByText('Bring a mat')).toBeVisible()
  enterSite('Camp')
  // Leaving for another item and coming back opens the first one again, now that the user has
  // entered the other site.
  appHistory.push('/content/2/details')
  appHistory.goBack()
  const getSites = () => calls.flatMap(({ name, query }) => (name === getOne ? query.siteId : []))
  // All three detail requests carry the first site's id, although Camp was entered in between.
  await expect.poll(getSites).toEqual(Array(3).fill('Haldenvoss Campus'))
})

test('finds news by category and title, shows their words, and opens them', async () => {
  fakeBackEnd({ [getHome]: json({ contents }), [getOne]: json(contents[0]) })
  await openModule(Content, '/content')
  // The words and the date come from neighbouring elements, and text content puts nothing between
  // them, hence 'allFri'.
  await expect.element(item('Relax at noon')).toHaveTextContent(/Yoga for allFri, 08\/05\/2022/)
  await expect.element(item('Summer party')).toHaveTextContent('Fri, 08/05/2022')
  for (const [category, titles] of [
    ['Promotional', ['Relaxing prices']],
    ['Featured', ['Summer party']],
    ['Other', ['Relax at noon']],
  ] as const) {
    await button(category).click()
    await expect.poll(getTitles).toEqual(titles)
  }
  await button('All').click()
  // Capitals show that case does not matter: 'RELAX' finds 'Relax at noon' and 'Relaxing prices',
  // but not 'Summer party'.
  await page.getByRole('searchbox').fill('RELAX')
  await expect.poll(getTitles).toEqual(['Relax at noon', 'Relaxing prices'])

  await page.getByRole('link', { name: 'Relax at noon' }).click()
  expect(appHistory.location.pathname).toBe('/content/1/details')
  await expect.element(item('Date')).toHaveTextContent('08/05/2022')
  await expect.element(item('Category')).toHaveTextContent('Normal')
  await expect.element(page.getByText('for all')).toBeVisible()
  expect(document.title).not.toBe('taken over')
  appHistory.push('/content')
  // The search still applies after the visit to the details, because its settings are held above
  // the routes.
  await expect.poll(getTitles).toEqual(['Relax at noon', 'Relaxing prices'])
})

test('leads to what the news are about, where the site has that, and to other pages', async () => {
  // Replaces the module configs with that of Events alone, so the link to an event has a known
  // path to lead to.
  provideModules({
    ...moduleTables,
    moduleConfigMap: new Map([
      [
        './Events/config',
        {
          moduleId: 'Events',
          cacheVersion: '3',
          modulePath: '/events',
          pagePaths: { EventDetails: '/events/details/:id' },
        },
      ],
    ]),
  })
  const open = vi.spyOn(device, 'openSystemView').mockResolvedValue()
  // The slash in the id shows whether it gets encoded, and the url has no scheme, so that one must
  // be added before it is opened.
  const linked = {
    linkedEntity: 'Event',
    linkedEntityId: 'e/1',
    link: { url: 'www.a.example:8080' },
  }
  fakeBackEnd({ [getOne]: json({ ...contents[0], ...linked }) })
  // With no services at the site, the item still names an event but gets no button for it.
  const elsewhere = await openModule(Content, '/content/1/details', { services: [] })
  await button('External link').click()
  expect(open.mock.lastCall?.[0]).toBe('https://www.a.example:8080')
  expect(button('See the event').query()).toBeNull()
  // Removes the first page, so that the button looked up next can only belong to the second.
  await elsewhere.unmount()

  await openModule(Content, '/content/1/details', { services: [{ name: 'Event' }] })
  await button('See the event').click()
  // The id 'e/1' has to arrive as 'e%2F1'; a bare slash would split it into two path segments.
  expect(appHistory.location.pathname).toBe('/events/details/e%2F1')
})

test('keeps the picture of the details apart from the texts, and asks for it once', async () => {
  const content = 'R0lGODlhAQABAAAAACH5BAEAAAAALAAAAAABAAEAAAIBTAA7'
  const images = [{ id: 'lobby', mimeType: 'image/gif', content }]
  const calls = fakeBackEnd({ [getOne]: json({ ...contents[0], images }) })
  const { container } = await openModule(Content, '/content/1/details')
  // naturalWidth is 0 until a picture has loaded, so 1 proves more than the presence of an img
  // element.
  await expect.poll(() => container.querySelector('img')?.naturalWidth).toBe(1)
  // The stored item holds the image's id alone, without its type or content.
  expect(store.getState().Content?.data['1']?.images).toEqual(['lobby'])
  // The picture came with the details, so no second request is made for it.
  expect(calls).toHaveLength(1)
})

// A 404 on the details has a message of its own, while a 500 reads the same on both pages.
test.for([
  ['/content', 500, 'Something went wrong'],
  ['/content/1/details', 500, 'Something went wrong'],
  ['/content/1/details', 404, 'does not exist'],
] as const)('%s says after a %i: "%s"', async ([path, code, text]) => {
  // Keeps the expected failures out of the test output.
  vi.spyOn(console, 'error').mockReturnValue()
  fakeBackEnd({}, status(code))
  await openModule(Content, path)
  await expect.element(page.getByText(text)).toBeVisible()
})

// The second brand has promotions turned off: 'Relaxing prices' disappears altogether and does not
// move to the news.
test.for([
  ['Zarn', ['Promotions', 'Relaxing prices', 'News & Articles', 'Relax at noon', 'Summer party']],
  ['Pirex', ['News & Articles', 'Relax at noon', 'Summer party']],
] as const)('the home page of %s has its news in order', async ([brand, titles]) => {
  settings.APP_NAME = brand
  fakeBackEnd({ [getHome]: json({ contents }) })
  await openModule(Widget, '/home')
  await expect.poll(getTitles).toEqual(titles)
})

test('the home page says that there are no news only when it knows', async () => {
  // Holding the answer back makes the time before it observable: the heading is there, the
  // placeholder is not.
  const held = holdAnswer()
  fakeBackEnd({ [getHome]: held.answer })
  const { container } = await openModule(Widget, '/home')
  await expect.element(page.getByRole('heading', { name: 'News & Articles' })).toBeVisible()
  const height = container.offsetHeight
  const placeholder = page.getByText('No info yet')
  expect(placeholder.query()).toBeNull()
  held.send(Response.json({ contents: [] }))
  await expect.element(placeholder).toBeVisible()
  // The height must be the same before and after the answer, so that the home page does not jump
  // when the placeholder appears.
  expect(container.offsetHeight).toBe(height)
})

test('news that could not be had are not called missing on the home page', async () => {
  // No answer is set up for the request, so it fails.
  fakeBackEnd({})
  await openModule(Widget, '/home')
  await expect.element(page.getByText('Something went wrong')).toBeVisible()
  expect(page.getByText('No info yet').query()).toBeNull()
})

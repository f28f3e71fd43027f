/*
 * Runs the whole module in a browser against a faked back end and checks what a user sees and
 * where links lead. `openModule` renders it at a path, and `fakeBackEnd` sets the answers by
 * method and path; calling it again during a test changes what later requests get. The tests cover
 * hours, search, shortcuts, retries, missing facilities and the change of sites.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { AppCache } from '@/helpers/cache/AppCache'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import Facilities from './Facilities'

const getAll = 'GET /v2/facility/list'
const getOne = 'GET /v2/facility'

/**
 * The id has braces to show that it survives the way into a path and back. The hours are out of
 * order on purpose, and one entry is both open all day and given times.
 */
const canteen = {
  id: '{1}',
  title: 'Canteen',
  facilityType: { id: '5', name: 'Food - Non-retail' },
  email: 'canteen@site.example',
  phone: '+33 4 65 71 20 10',
  menuNote: 'The grill is closed.',
  description: 'By the river.',
  openingHours: [
    { day: ['Sunday'], openTime: '', closeTime: '', isOpenAllDay: false },
    { day: ['Tuesday', 'Monday'], openTime: '11:00', closeTime: '15:00', isOpenAllDay: true },
    { day: [], openTime: '', closeTime: '', isOpenAllDay: true },
  ],
}
/**
 * One facility for each case of the offering: the four retail and non-retail types, no type, no
 * type but an address of its own, and a type that the app doesn't know.
 */
const places = [
  canteen,
  { id: '2', title: 'Kiosk', facilityType: { name: 'Food - Retail' } },
  { id: '3', title: 'Gym', facilityType: { name: 'Non-food - Non-retail' } },
  { id: '4', title: 'Shop', facilityType: { name: 'Non-food - Retail' } },
  { id: '5', title: 'Chapel', facilityType: null },
  { id: '6', title: 'Sauna', externalUrl: 'sauna.example', facilityType: null },
  { id: '7', title: 'Hall', facilityType: { name: 'Of the back end’s next version' } },
]
const reviews = { name: 'Review', setupOptions: [{ name: 'facilityFeedback', value: 'true' }] }

const tile = (name: string) => page.getByRole('listitem').filter({ hasText: name })
const heading = (name: string) => page.getByRole('heading', { name })

test('who comes back to the list on the next day reads its hours, not those of the last one', async () => {
  const today = new Date().toLocaleDateString('en-US', { weekday: 'long' })
  const openingHours = [{ day: [today], openTime: '11:00', closeTime: '15:00' }]
  fakeBackEnd({ [getAll]: json({ facilities: [{ ...canteen, openingHours }] }) })
  await openModule(Facilities, '/facilities')
  await expect.element(page.getByText('11:00-15:00', { exact: true })).toBeVisible()
  // Only `Date` is faked: real timers must go on, as the waiting assertions need them.
  vi.useFakeTimers({ now: getDayAfter(1), toFake: ['Date'] })
  // Stands for coming back to the app, which makes the list look at the date again.
  document.dispatchEvent(new Event('visibilitychange'))
  // The same hours now belong to another day, so they carry its short name: on a Wednesday
  // "11:00-15:00", a day later "Wed 11:00-15:00".
  await expect.element(page.getByText(`${today.slice(0, 3)} 11:00-15:00`)).toBeVisible()
})

test('finds a facility, and tells when it is open and how to reach it', async () => {
  fakeBackEnd({ [getAll]: json({ facilities: places }), [getOne]: json(canteen) })
  await openModule(Facilities, '/facilities', { services: [] })
  await page.getByRole('searchbox').fill('cante')
  await expect.element(heading('Kiosk')).not.toBeInTheDocument()
  await page.getByRole('link', { name: 'Canteen' }).click()

  // The braces of '{1}' are encoded in the path; the page must decode them to find the facility.
  expect(appHistory.location.pathname).toBe('/facilities/%7B1%7D/details')
  await expect.element(page.getByText('The grill is closed.')).toBeVisible()
  await expect.element(page.getByText('By the river.')).toBeVisible()
  const hours = page.getByRole('list').filter({ hasText: 'Everyday' }).getByRole('listitem')
  // An entry without days counts for every day and comes first, days are put in order, and given
  // times win over `isOpenAllDay`. Sunday has neither times nor the flag, so only its name is
  // left.
  expect(hours.elements().map(({ textContent }) => textContent)).toEqual([
    'EverydayOpen all day',
    'Monday, Tuesday11:00-15:00',
    'Sunday',
  ])
  for (const [name, href] of [
    ['canteen@site.example', 'mailto:canteen@site.example'],
    ['+33 4 65 71 20 10', 'tel:+33465712010'],
  ] as const) {
    await expect.element(page.getByRole('link', { name })).toHaveAttribute('href', href)
  }
  // No services were passed, so there is nothing to review with.
  expect(page.getByRole('button', { name: 'Review' }).query()).toBeNull()
  // Going back must bring back the search as well as the list.
  appHistory.goBack()
  await expect.element(page.getByRole('searchbox')).toHaveValue('cante')
})

test('leads to what a facility offers and to its review, where there are such', async () => {
  fakeBackEnd({ [getAll]: json({ facilities: places }) })
  const services = [reviews, { name: 'Food.Menu' }, { name: 'Food.Order' }]
  await openModule(Facilities, '/facilities', { services })
  await expect.element(heading('Canteen')).toBeVisible()
  // The first link of a tile leads to its details and is cut off; the shortcuts remain, review
  // before offering.
  const getLinks = (title: string) =>
    tile(title)
      .getByRole('link')
      .elements()
      .slice(1)
      .map(link => link.getAttribute('href'))
  // Takes the id as it stands in a path, already encoded.
  const review = (id: string) =>
    `/review/Outlet/${id}?referer=%2Ffacilities&redirectedFrom=Facilities`
  expect(places.map(({ title }) => getLinks(title))).toEqual([
    [review('%7B1%7D'), '/menu'],
    [review('2'), '/order'],
    [review('3')],
    [review('4'), '/order'],
    [review('5')],
    [review('6'), 'https://sauna.example'],
    [review('7')],
  ])

  // The hall has a type that the app doesn't know: no offering in the list above, but a button for
  // it here.
  appHistory.push('/facilities/7/details')
  await expect.element(page.getByRole('button', { name: 'See the offering' })).toBeVisible()
  await page.getByRole('button', { name: 'Review' }).click()
  const { pathname, search } = appHistory.location
  expect(pathname + search).toBe(
    '/review/facility/7?referer=%2Ffacilities%2F7%2Fdetails&redirectedFrom=FacilityDetails',
  )
})

test.for(['/facilities', '/facilities/2/details'])(
  'after a failure %s can try again',
  async path => {
    // The second argument answers all requests that the first doesn't list.
    fakeBackEnd({}, status(500))
    await openModule(Facilities, path)
    const retry = page.getByRole('button', { name: 'Retry' })
    await expect.element(retry).toBeVisible()
    // The back end has to recover before the click, or the retry would fail like the first try.
    fakeBackEnd({ [getAll]: json({ facilities: places }), [getOne]: json(places[1]) })
    await retry.click()
    await expect.element(heading('Kiosk')).toBeVisible()
  },
)

test('a facility that does not exist says so', async () => {
  fakeBackEnd({}, status(404))
  await openModule(Facilities, '/facilities/8/details')
  await expect.element(page.getByText('does not exist')).toBeVisible()
})

test('each site keeps its own, and what is known is shown until there is something newer', async () => {
  const answer = (...facilities: object[]) => fakeBackEnd({ [getAll]: json({ facilities }) })
  answer(canteen, { id: '2', title: 'Kiosk' })
  const { enterSite } = await openModule(Facilities, '/facilities')
  await expect.element(heading('Kiosk')).toBeVisible()

  answer({ id: '9', title: 'Mess hall' })
  enterSite('Camp')
  await expect.element(heading('Mess hall')).toBeVisible()
  expect(heading('Canteen').query()).toBeNull()

  // The site's earlier facilities must show up again below while its new answer is held back.
  await AppCache.flush()
  const held = holdAnswer()
  fakeBackEnd({ [getAll]: held.answer })
  enterSite('Haldenvoss Campus')
  await expect.element(heading('Kiosk')).toBeVisible()
  // Leaves out `phone` and sends null for `menuNote`, to tell a missing field from an emptied one.
  const facilities = [{ id: '{1}', title: 'Canteen and bar', menuNote: null }]
  held.send(Response.json({ facilities }))
  await expect.element(heading('Canteen and bar')).toBeVisible()
  expect(heading('Kiosk').query()).toBeNull()
  // The missing phone number keeps its old value, while null has become an empty text. The kiosk
  // is gone because the new answer doesn't list it.
  expect(store.getState().Facilities?.data['{1}']).toMatchObject({
    phone: '+33 4 65 71 20 10',
    menuNote: '',
  })
})

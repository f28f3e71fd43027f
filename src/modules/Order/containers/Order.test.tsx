/*
 * Opens the Order module in a browser against a faked back end, and checks what a guest sees and
 * where the address leads. A test names its answers with fakeBackEnd, opens a path with
 * openModule, then acts through roles and labels or through appHistory. Calling fakeBackEnd again
 * in the middle of a test changes the answers from then on, which is how failures and recoveries
 * are played. The menus asked for and the paths opened come from the same createMenus data, so
 * their ids have to match.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { personalStorage } from '@/helpers/persistence/personalStorage'
import { store } from '@/helpers/store/store'
import { fakeToken } from '@/helpers/tokens/fakeToken'
import { saveTokens } from '@/helpers/tokens/saveTokens'
import { provideCampus } from '@/modules/Facilities/mockResponse/provideCampus'
import { createMenus } from '../mockResponse/createMenus'
import Order from './Order'

beforeAll(provideCampus)
// Filters and allergens are kept in localStorage, so what one test has chosen would otherwise
// count in the next.
beforeEach(() => localStorage.clear())

/**
 * Taken once, when the tests are loaded; the paths and the expected texts below are all built on
 * this day.
 */
const today = formatDay(new Date())
const getMenus = 'GET /v1/menu'
const getTierStatus = 'GET /v1/user/discountTier/status'
/**
 * The usual answers, keyed by method and path. The menus follow the day that is asked for but not
 * the site, so tests about another site put their own answer under getMenus.
 */
const answers = {
  [getMenus]: ({ query }: { query: Record<string, string> }) =>
    Response.json(createMenus('rivage-campus', query.date ?? '')),
  [getTierStatus]: json({ mustSetPricingTier: false }),
}

/**
 * The check also narrows the type, so that lunch can be used below without asking whether it is
 * there.
 */
const [lunch] = createMenus('rivage-campus', today)
if (!lunch) throw new Error('Nobody cooks')
const soup = lunch.dayParts[0]?.sections[0]?.items[0]
const list = `/order/le-ponton/${lunch.id}/${today}/products`
/**
 * Follows the pattern of ProductDetails in pagePaths, with noCartItem in the last place, as no
 * line of the cart is being edited.
 */
const soupPath = `/order/product/le-ponton/${lunch.id}/${today}/${soup?.menuItemId}/no-cart`
const link = (name: string) => page.getByRole('link', { name })
const button = (name: string) => page.getByRole('button', { name })

test('a category that another meal lacks counts as all of them', async () => {
  fakeBackEnd(answers)
  await openModule(Order, list)
  const category = page.getByRole('combobox', { name: 'Category' })
  // The soup has to vanish first, which proves that the category filters; only then does its
  // return at dinner show that the filter has fallen back to all.
  await category.selectOptions('Salads')
  await expect.element(link('Greek salad')).toBeVisible()
  await expect.element(link('Roasted tomato soup')).not.toBeInTheDocument()
  await button('Dinner').click()
  await expect.element(link('Roasted tomato soup')).toBeVisible()
  await expect.element(category).toHaveDisplayValue('All')
})

test('dishes beside the parts of their category follow these, and equal ones are told apart', async () => {
  // Two different dishes get the same name, one inside a part of the category and one beside it,
  // so that nothing but their ids can tell them apart.
  const [soups] = lunch.dayParts[0]?.sections ?? []
  const [soup, other] = soups?.items ?? []
  const sections = [
    {
      name: 'Soups',
      subSections: [{ name: 'Hot', items: [{ ...soup, name: 'Soup of the day' }] }],
      items: [{ ...other, name: 'Soup of the day' }],
    },
  ]
  const menu = { ...lunch, dayParts: [{ name: 'Lunch', sections }] }
  fakeBackEnd({ ...answers, [getMenus]: json([menu]) })
  await openModule(Order, list)
  await expect.element(page.getByRole('heading', { name: 'Hot' })).toBeVisible()
  const paths = link('Soup of the day')
    .elements()
    .map(element => element.getAttribute('href'))
  // Checks order and identity at once: the dish of the part comes first, then the one beside it,
  // each with its own menuItemId in the link.
  expect(paths).toEqual([soup, other].map(dish => expect.stringContaining(`/${dish?.menuItemId}/`)))
})

test('chosen allergens count also while nobody says which ones the site knows', async () => {
  // Written before the module opens, so that the choice is already there when it is first read.
  localStorage.setItem('selected_allergens', '["Milk"]')
  fakeBackEnd(answers)
  await openModule(Order, list)
  await expect.element(link('Greek salad')).toBeVisible()
  await expect.element(page.getByText('Allergens').first()).toBeVisible()
})

test('what another window learns of allergies counts here at once', async () => {
  fakeBackEnd(answers)
  await openModule(Order, list)
  await link('Greek salad').click()
  await expect.element(button('Nutritional information')).toBeVisible()
  personalStorage.setItem('selected_allergens', '["Milk"]')
  const key = personalStorage.getKey('selected_allergens')
  // Browsers send a storage event to the other windows only, not to the one that wrote. The test
  // therefore sends it by hand, with the key under which personalStorage really keeps the value.
  window.dispatchEvent(new StorageEvent('storage', { key }))
  await expect.element(page.getByRole('alert')).toHaveTextContent('Milk')
})

// With test.for a row arrives as one array. Its first element fills the title, so the test skips
// it when it takes the row apart.
test.for([
  ['menus', '/order', 'Le Ponton'],
  ['a menu', list, 'Greek salad'],
] as const)('%s that can’t be loaded can be asked for again', async ([, path, name]) => {
  fakeBackEnd({ ...answers, [getMenus]: status(500) })
  await openModule(Order, path)
  await expect.element(button('Retry')).toBeVisible()
  // The answers must be good again before the click, or the retry would fail like the first
  // attempt.
  fakeBackEnd(answers)
  await button('Retry').click()
  await expect.element(link(name).first()).toBeVisible()
})

const addSalad = page.getByRole('button', { name: 'Add Greek salad' })

test.for([
  ['a dish', list, `Add ${soup?.name}`],
  ['a dish on its page', soupPath, 'Add to cart'],
] as const)('who adds %s with a key gets another one by the same key', async ([, path, name]) => {
  fakeBackEnd(answers)
  await openModule(Order, path)
  const addSoup = button(name)
  await expect.element(addSoup).toBeEnabled()
  // Focus is set without a click, so the first dish is added by the key alone. The second Enter is
  // pressed with no new focus call: it reaches the right button just because focus has moved to
  // "add one", which makes the count 2.
  addSoup.element().focus()
  await userEvent.keyboard('{Enter}')
  await expect.element(button(`${soup?.name} - add one`)).toHaveFocus()
  await userEvent.keyboard('{Enter}')
  await expect.element(page.getByText(`Number of ${soup?.name} in cart: 2`)).toBeInTheDocument()
})

/**
 * Reads the address from the link in the list, so the list must be on the page when this is
 * called.
 */
const openSalad = () => appHistory.push(link('Greek salad').element().getAttribute('href') ?? '')

test('dishes of a menu that can’t be read again are not sold as they were', async () => {
  fakeBackEnd(answers)
  await openModule(Order, list)
  await expect.element(addSalad).toBeEnabled()
  appHistory.push('/order')
  await expect.element(link('Le Ponton')).toBeVisible()
  // From here on the menu can't be read again. The dishes seen before are still shown, but with a
  // warning and without a way to buy them, first in the list and then on the page of the dish.
  fakeBackEnd({ ...answers, [getMenus]: status(500) })
  appHistory.push(list)
  await expect.element(page.getByRole('alert')).toHaveTextContent('may have changed')
  await expect.element(addSalad).toBeDisabled()
  openSalad()
  await expect.element(page.getByRole('alert')).toHaveTextContent('may have changed')
  await expect.element(button('Add to cart')).toBeDisabled()
  fakeBackEnd(answers)
  // The retry is pressed on the page of the dish, so that page must be able to recover without a
  // return to the list.
  await button('Retry').click()
  await expect.element(button('Add to cart')).toBeEnabled()
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument()
})

test('who has not chosen what a dish needs is led to the first option of its group', async () => {
  fakeBackEnd(answers)
  await openModule(Order, '/order')
  await link('La Verrière').click()
  await link('Salmon poke bowl').click()
  await button('Add to cart').click()
  const group = page.getByRole('group', { name: 'minimum required' })
  // Focus lands inside the group, whose description says what is missing, so the reason is also
  // there for those who use a screen reader.
  await expect.element(group.getByRole('radio').first()).toHaveFocus()
  await expect.element(group).toHaveAccessibleDescription('You have to add at least 1 ingredient')
})

test('a dish that is opened from its menu is not asked for again', async () => {
  const calls = fakeBackEnd(answers)
  await openModule(Order, list)
  await expect.element(addSalad).toBeEnabled()
  // A function, because calls goes on growing; it is counted afresh before and after the dish is
  // opened.
  const count = () => calls.filter(({ name }) => name === getMenus).length
  const before = count()
  openSalad()
  await expect.element(button('Add to cart')).toBeEnabled()
  // Compared with the count before and not with a fixed number, so the test doesn't depend on how
  // often the list itself has asked.
  expect(count()).toBe(before)
})

test('a dish can be had though the last visit has left its menu among others, too', async () => {
  fakeBackEnd(answers)
  await openModule(Order, '/order', { site: 'rivage-campus' })
  await expect.element(link('Le Ponton')).toBeVisible()
  // Has to name the same site and day as the page, or the two actions below would concern other
  // menus than those on show.
  const day = { siteId: 'rivage-campus', date: today }
  const menus = JSON.stringify([lunch])
  store.dispatch({ type: 'FACILITY_MENUS_FETCHING_FINISHED', ...day, menus })
  // Follows the action that stores the menus, so that what is marked as outdated is already there.
  store.dispatch({ type: 'MENUS_OUTDATED', ...day })
  appHistory.push(list)
  await expect.element(addSalad).toBeEnabled()
  openSalad()
  await expect.element(button('Add to cart')).toBeEnabled()
})

// The first two rows change one part of a good address, the day or the restaurant; the third asks
// for a dish by an id of its own.
test.for([
  ['a menu of another day', list.replace(today, formatDay(getDayAfter(1)))],
  ['a restaurant of another site', list.replace('le-ponton', 'saltmarsh')],
  ['a dish that is gone', `/order/product/le-ponton/${lunch.id}/${today}/1/no-cart`],
] as const)('%s is not there, and says so', async ([, path]) => {
  fakeBackEnd(answers)
  await openModule(Order, path)
  await expect.element(button('Go to home')).toBeVisible()
})

test.for([
  ['a menu', list],
  ['a dish', soupPath],
] as const)(
  '%s that is open when its reader goes to another site gives way to the menus there',
  async ([, path]) => {
    const name = 'Lunch in the mountains'
    fakeBackEnd({
      ...answers,
      // Camp has one menu, with the id 7, so the address that is open matches nothing there. The
      // day kept for the former site still holds the menu, which is the case that
      // MissingMenuContainer answers by going to the list.
      [getMenus]: ({ query }) =>
        Response.json(query.siteId === 'Camp' ? [{ ...lunch, id: 7, name }] : [lunch]),
    })
    const { enterSite } = await openModule(Order, path)
    // The menu must be loaded before the site changes; otherwise nothing would be kept by which to
    // tell a change of site from a wrong address.
    await expect.element(page.getByText(soup?.name ?? '').first()).toBeVisible()
    enterSite('Camp')
    await expect.element(page.getByText(name)).toBeVisible()
    await expect.element(page.getByText('You are now at Camp')).toBeVisible()
    expect(appHistory.location.pathname).toBe('/order')
  },
)

test('an order stays open when its reader goes to another site', async () => {
  // The order is known at the first site only: asked for as Camp, the back end answers 404. Asking
  // again for the new site would therefore lose it.
  const order = { orderId: 12, status: 'Ordered', orderItems: [{ name: 'Soup', quantity: 1 }] }
  fakeBackEnd({
    'GET /v1/order/12': ({ query }) =>
      query.siteId === 'Camp' ? new Response(null, { status: 404 }) : Response.json(order),
  })
  const { enterSite } = await openModule(Order, '/order/history/12')
  await expect.element(page.getByText('1x Soup')).toBeVisible()
  enterSite('Camp')
  appHistory.push('/order')
  // Going away and back opens the page of the order anew, so it must still find the order after
  // the change of site.
  appHistory.goBack()
  await expect.element(page.getByText('1x Soup')).toBeVisible()
  await expect.element(button('Go to home')).not.toBeInTheDocument()
})

test('the code of a table leads to the only menu there, and the way back to all of them', async () => {
  const mapping = json({ facilityId: 'la-verriere' })
  fakeBackEnd({ ...answers, 'GET /v1/locations/mapping/facility': mapping })
  await openModule(Order, '/order/menus/outlet/8')
  // The restaurant of this outlet has a single menu today, so the list is skipped and its dishes
  // appear at once.
  await expect.element(link('Miso ramen')).toBeVisible()
  appHistory.goBack()
  await expect.element(link('Le Ponton')).toBeVisible()
  expect(appHistory.location.pathname).toBe('/order')
})

test('after the code of a location, the menus of any other site can be seen', async () => {
  fakeBackEnd({
    ...answers,
    'GET /v1/locations/mapping/site': json({ siteId: 'Haldenvoss Campus' }),
    // The name of the menu carries the site it was asked for, so the text on the page shows which
    // site counts.
    [getMenus]: ({ query }) => Response.json([{ ...lunch, name: `Lunch at ${query.siteId}` }]),
  })
  const { enterSite } = await openModule(Order, '/order/menus/location/8')
  await expect.element(page.getByText('Lunch at Haldenvoss Campus')).toBeVisible()
  enterSite('Camp')
  await expect.element(page.getByText('Lunch at Camp')).toBeVisible()
})

test('the code of a location at the user’s own site tells of no change', async () => {
  // The same id as that of the user's site, but in capitals. It must count as equal, or a change
  // would be announced.
  const siteId = 'RIVAGE-CAMPUS'
  fakeBackEnd({ ...answers, 'GET /v1/locations/mapping/site': json({ siteId }) })
  await openModule(Order, '/order/menus/location/8', { site: 'rivage-campus' })
  // Waits for the list first, since a notice is also absent while nothing has loaded yet.
  await expect.element(link('Le Ponton').first()).toBeVisible()
  await expect.element(page.getByText('You have changed location')).not.toBeInTheDocument()
})

test('the code of a location leads to its site, whatever letters that has for its id', async () => {
  // Opened before the answers are set, because one of them calls enterSite.
  const { enterSite } = await openModule(Order, '/order')
  fakeBackEnd({
    ...answers,
    'GET /v1/locations/mapping/site': json({ siteId: 'CAMP' }),
    'POST /v4/users/activesite': status(202),
    'GET /v2/user/context': () => {
      // Plays the change of site at the moment the context is asked for again. The location gives
      // CAMP while the site is called Camp, so the comparison has to overlook the case.
      enterSite('Camp')
      return Response.json({ contactId: 'ada', site: { id: 'Camp', name: 'Camp' } })
    },
  })
  appHistory.push('/order/menus/location/8')
  await expect.element(page.getByText('You have changed location')).toBeVisible()
})

test('who scans an article of a menu that is gone learns why they see all menus', async () => {
  const site = 'rivage-campus'
  fakeBackEnd({ ...answers, 'GET /v1/locations/mapping/site': json({ siteId: site }) })
  // The site is the user's own and the menus arrive, but none has the id 1. So the scan finds no
  // menu, and the notice stands above the full list.
  await openModule(Order, '/order/scan/3/1/3760001240017', { site })
  await expect.element(page.getByText('Article was not recognized')).toBeVisible()
  await expect.element(link('Le Ponton').first()).toBeVisible()
})

test('who left the menus open overnight sees those of the new day', async () => {
  fakeBackEnd({
    ...answers,
    // Each menu is named after the day that was asked for, so the page shows by its text which day
    // it has fetched.
    [getMenus]: ({ query }) => Response.json([{ ...lunch, date: query.date, name: query.date }]),
  })
  await openModule(Order, '/order')
  await expect.element(page.getByText(today)).toBeVisible()
  const midnight = getDayAfter(1)
  // Just Date is faked, and real timers run on, so the waiting of the assertions still works.
  vi.useFakeTimers({ toFake: ['Date'], now: midnight })
  // Made after the clock has moved, so that their term is reckoned from the new time.
  saveTokens({ access_token: fakeToken(3600) })
  // Stands for the return to the tab; moving the date fires nothing by itself.
  document.dispatchEvent(new Event('visibilitychange'))
  await expect.element(page.getByText(formatDay(midnight))).toBeVisible()
})

// A past day and a word that is no day both lead to today, unlike the later day tested above,
// which ends at a page that says so.
test.for([
  ['a menu that was left open overnight', formatDay(getDayAfter(-1))],
  ['an address without a day', 'soon'],
])('%s leads to the menus of today', async ([, day = '']) => {
  fakeBackEnd(answers)
  await openModule(Order, list.replace(today, day))
  await expect.element(link('Le Ponton').first()).toBeVisible()
  expect(appHistory.location.pathname).toBe('/order')
})

test('a table is at the restaurant whose code was read, and waits there', async () => {
  const mapping = json({ facilityId: 'la-verriere' })
  fakeBackEnd({
    ...answers,
    'GET /v1/locations/mapping/facility': mapping,
    'GET /v1/order/pending': json([]),
  })
  // The outlet belongs to La Verrière, so table 12 is tied to that restaurant and must not show up
  // at Le Ponton afterwards.
  await openModule(Order, '/order/menus/outlet/8?table=12')
  await expect.element(page.getByText('Table number: 12')).toBeVisible()
  appHistory.push(list)
  await expect.element(link('Greek salad')).toBeVisible()
  await expect.element(page.getByText('Table number')).not.toBeInTheDocument()
  // Without an outlet the table belongs to no restaurant yet; it waits in the list and goes to the
  // one whose menu is opened.
  appHistory.push('/order?table=7')
  await link('Le Ponton').first().click()
  await expect.element(page.getByText('Table number: 7')).toBeVisible()
})

// These codes hold signs that mean something in an address. The first goes into the path as
// AB%2B1%2F2%233; unencoded, its slash would split the path and its hash would cut it off.
test.for(['AB+1/2#3', 'é 100%'])('the code %s finds its article', async code => {
  const fridge = createMenus('rivage-campus', today).find(({ name }) => name.includes('fridge'))
  const dishes = fridge?.dayParts[0]?.sections[0]
  const [portion] = dishes?.items[0]?.productPortions ?? []
  if (!fridge || !portion) throw new Error('The fridge is empty')
  // Changes the portion inside fridge, the very menu that the back end then serves, so the code
  // can be found there.
  portion.uomBarcodes = [code]
  const mapping = json({ siteId: 'Haldenvoss Campus' })
  fakeBackEnd({
    ...answers,
    [getMenus]: json([fridge]),
    'GET /v1/locations/mapping/site': mapping,
  })
  await openModule(Order, `/order/scan/3/${fridge.id}/${encodeURIComponent(code)}`)
  await expect
    .element(page.getByText(`${dishes?.items[0]?.name} in cart: 1`).first())
    .toBeInTheDocument()
})

const jobs = {
  pricingTiers: [
    { id: 4, name: 'Nurse' },
    { id: 5, name: 'Visitor' },
  ],
}

test('where prices depend on the job, nobody sees a menu before they have named theirs', async () => {
  const calls = fakeBackEnd({
    ...answers,
    [getTierStatus]: json({ mustSetPricingTier: true }),
    'GET /v1/user/discountTiers': json(jobs),
    'POST /v1/user/discountTier': json({}),
  })
  await openModule(Order, '/order')
  await expect.element(page.getByRole('radio', { name: 'Nurse' })).toBeChecked()
  // Checked once the question about the job is on the page and before it is answered, which is
  // when the menus have to be held back.
  expect(calls.some(({ name }) => name === getMenus)).toBe(false)
  await page.getByRole('radio', { name: 'Visitor' }).click()
  await button('Validate').click()
  // Polls a whole list of links, so it doesn't matter whether one or more of them carry the name.
  await vi.waitFor(() => expect(link('Le Ponton').elements()).not.toHaveLength(0))
  const chosen = calls.find(({ name }) => name === 'POST /v1/user/discountTier')
  // The chosen tier goes out in the query, where the number 5 has become the text "5", and the
  // body stays empty.
  expect(chosen).toMatchObject({ query: { discountTierId: '5' }, body: {} })
})

test('without a list of jobs the menus come all the same', async () => {
  // A tier is required, but no answer is set for the list of tiers. The guest is told so, and the
  // menus must not wait for a choice that nobody can make.
  fakeBackEnd({ ...answers, [getTierStatus]: json({ mustSetPricingTier: true }) })
  await openModule(Order, '/order')
  await expect.element(page.getByRole('alert')).toHaveTextContent('We could not ask for your job')
  await expect.element(link('Le Ponton')).toBeVisible()
})

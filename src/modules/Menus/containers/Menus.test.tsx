/*
 * Runs the whole module in a browser against a faked back end and checks what the user sees. Each
 * test sets the answers before it opens the module and then acts through links and buttons found
 * by their role. Storage is emptied before a test but not within it, so a test that unmounts the
 * module and opens it again finds out what was remembered.
 */
import { beforeEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { formatDay } from '@/helpers/dates/formatDay'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import Menus from './Menus'

/**
 * The braces have to be encoded in a path: {a} becomes %7Ba%7D.
 */
const canteen = { id: '{a}', title: 'Canteen', phone: '4400', menuNote: 'No grill today.' }
const bar = { id: '2', title: 'Bar' }

/**
 * The id contains a bar, which shows up in a path as %7C.
 */
const dish = (name: string, fields: object = {}) => ({ id: `Food|${name}`, name, ...fields })
/**
 * The outer names are dayparts, the inner ones sections: { Lunch: { Soups: [soup] } } makes one
 * daypart with one section of one dish.
 */
const createMenu = (dayparts: Record<string, Record<string, object[]>>) => ({
  id: '7',
  name: 'Counter',
  dayparts: Object.entries(dayparts).map(([name, sections]) => ({
    name,
    sections: Object.entries(sections).map(([name, items]) => ({ name, items })),
  })),
})
/**
 * The soup is there at lunch and at dinner with the same id, while salads are for lunch only. The
 * tests on meals and categories depend on that.
 */
const menu = createMenu({
  BREAKFAST: { Bakery: [dish('Croissant', { price: '1.80', priceInText: '1.80' })] },
  Lunch: { Soups: [dish('Soup of the day')], Salads: [dish('Greek salad'), dish('Caesar salad')] },
  Dinner: { Soups: [dish('Soup of the day')] },
})

const today = formatDay(new Date())
const getFacilities = 'GET /v1/menu/facility/list'
const getMenuOf = (id: string) => `GET /v3/facilities/${encodeURIComponent(id)}/menu`
/**
 * There is no menu for the bar, on which the test of a failed answer relies.
 */
const answers = {
  [getFacilities]: json({ facilities: [canteen, bar] }),
  // Only today has a menu. Other days get an empty list, as when nobody cooks.
  [getMenuOf(canteen.id)]: ({ query }: { query: Record<string, string> }) =>
    Response.json({ menus: query.menuDate === today ? [menu] : [] }),
}
/** Other pages may have the id in other letters. */
const list = '/shop/%7BA%7D/products'

const link = (name: string) => page.getByRole('link', { name })
/**
 * The name must match as a whole; otherwise a button that merely contains the word would be found
 * too.
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })

beforeEach(async () => {
  localStorage.clear()
  await page.viewport(1440, 900)
})

test('tells who cooks, when that is open, what there is and what it costs', async () => {
  fakeBackEnd(answers)
  await openModule(Menus, '/shop')
  await page.getByRole('button', { name: 'View details' }).first().click()
  await expect.element(link('4400')).toBeVisible()
  await button('Close').click()

  await link('Canteen').click()
  await expect.element(page.getByText('No grill today.')).toBeVisible()
  await link('Croissant').click()
  // The path has the facility's id encoded, then the dish's id, then the day.
  expect(appHistory.location.pathname).toBe(`/shop/%7Ba%7D/Food%7CCroissant/${today}`)
  await expect.element(page.getByText('1.80')).toBeVisible()
})

test('a meal and a category hold as long as there are such', async () => {
  fakeBackEnd(answers)
  const { unmount } = await openModule(Menus, list)
  await button('Lunch').click()
  await expect.element(link('Soup of the day')).toBeVisible()
  // The salads belong to the same meal, but their section is still closed.
  await expect.element(link('Greek salad')).not.toBeInTheDocument()
  const category = page.getByRole('combobox', { name: 'Category' })
  await category.selectOptions('Salads')
  await expect.element(link('Greek salad')).toBeVisible()
  await expect.element(link('Soup of the day')).not.toBeInTheDocument()
  // What follows must come from storage, as the first instance of the module is gone.
  await unmount()

  await openModule(Menus, list)
  await expect.element(link('Greek salad')).toBeVisible()
  // Dinner has no salads, so the remembered category matches nothing and the soup has to show all
  // the same.
  await button('Dinner').click()
  await expect.element(link('Soup of the day')).toBeVisible()
  await expect.element(link('Greek salad')).not.toBeInTheDocument()

  // An empty day must not break the choice: back on today, there are dishes again.
  await button('Tomorrow').click()
  await expect.element(page.getByText('did not return any result')).toBeVisible()
  await button('Today').click()
  await expect.element(link('Soup of the day')).toBeVisible()
})

test('the day that was chosen last is shown, also where each day’s menu has a name of its own', async () => {
  // The menu is named after the day asked for, so its name changes with each switch of the day.
  const getMenus = ({ query }: { query: Record<string, string> }) =>
    Response.json({ menus: [{ ...menu, name: query.menuDate }] })
  fakeBackEnd({ ...answers, [getMenuOf(canteen.id)]: getMenus })
  // Both orders are tried: with a single one, a day that is merely the default could pass for a
  // remembered one.
  for (const [chosen, other] of [
    ['Tomorrow', 'Today'],
    ['Today', 'Tomorrow'],
  ] as const) {
    const { unmount } = await openModule(Menus, list)
    // The other day comes first, so that the last click is a real change.
    await button(other).click()
    await button(chosen).click()
    await expect.element(link('Croissant')).toBeVisible()
    await unmount()
    const { unmount: leave } = await openModule(Menus, list)
    await expect.element(button(chosen)).toHaveAttribute('aria-pressed', 'true')
    // Storage stays filled, so the second round also has to replace the day remembered in the
    // first.
    await leave()
  }
})

test('dishes without a section show, and the way back from a dish leads to the section that was open', async () => {
  const lunch = { '': [dish('Bread')], Soups: [dish('Ramen')], Salads: [dish('Caesar salad')] }
  const menus = json({ menus: [createMenu({ Lunch: lunch })] })
  fakeBackEnd({ ...answers, [getMenuOf(canteen.id)]: menus })
  await openModule(Menus, list)
  await expect.element(link('Bread')).toBeVisible()
  await page.getByRole('button', { name: 'Salads' }).click()
  await link('Caesar salad').click()
  await expect.element(page.getByRole('heading', { name: 'Caesar salad' })).toBeVisible()
  // Had the page started afresh, the section with the salad would be closed again.
  appHistory.goBack()
  await expect.element(link('Bread')).toBeVisible()
  await expect.element(link('Caesar salad')).toBeVisible()
})

// Lunch opens with its soups, so the salad is hidden at first. The search is typed in small
// letters and still has to find it.
test('what somebody searches for shows also in a section that was closed', async () => {
  fakeBackEnd(answers)
  await openModule(Menus, list)
  await button('Lunch').click()
  await page.getByRole('searchbox').fill('caesar')
  await expect.element(link('Caesar salad')).toBeVisible()
})

test('a failed answer never leaves the dishes of another place', async () => {
  fakeBackEnd(answers)
  await openModule(Menus, list)
  await expect.element(link('Croissant')).toBeVisible()
  // The module stays open while the place changes, so the dishes of the canteen could linger.
  appHistory.push('/shop/2/products')
  await expect.element(button('Retry')).toBeVisible()
  // Looks once without waiting, which is sound only because the Retry button has already appeared.
  expect(link('Croissant').query()).toBeNull()
  // From here on the bar has a menu, so a second request can succeed.
  fakeBackEnd({
    ...answers,
    [getMenuOf(bar.id)]: json({ menus: [createMenu({ Lunch: { Bar: [dish('Toast')] } })] }),
  })
  await button('Retry').click()
  await expect.element(link('Toast')).toBeVisible()
})

// Place 3 isn't among the facilities, and today's menu has no pie.
test.for([
  ['a place of another site', '/shop/3/products'],
  ['a dish that is gone', `/shop/%7Ba%7D/Food%7CPie/${today}`],
])('%s says that it is not there', async ([, path = '']) => {
  fakeBackEnd(answers, status(404))
  await openModule(Menus, path)
  await expect.element(button('Go to home')).toBeVisible()
})

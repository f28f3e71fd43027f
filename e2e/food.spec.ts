/*
 * Walks through the menus as somebody who chooses food: by day, category, allergens and options,
 * and by links to a location. Most tests set something in one place and then look at another, to
 * see what is shared and what belongs to a single menu. They move with goBack as well as goto and
 * reload, so both the history and what the app stores are put to use. The order of visits is
 * therefore part of what they check.
 */
import type { Page } from '@playwright/test'
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

const open = (page: Page, name: string) => page.getByRole('link', { name }).click()
/**
 * Matches a part of the name, so a link may hold more than the name of the dish.
 */
const dish = (page: Page, name: string) => page.getByRole('link', { name })

test('Food to order and food to look at each have their place, and the chosen day is kept', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/menu')
  await expect(page.getByText('At the counters today')).toBeVisible()
  await expect(page.getByText('Order ahead and skip the line')).toHaveCount(0)
  await open(page, 'Le Ponton')
  await expect(page.getByText('From €')).not.toHaveCount(0)

  await page.goto('/order')
  await expect(page.getByText('Order ahead and skip the line')).toBeVisible()
  await expect(page.getByText('At the counters today')).toHaveCount(0)
  await press(page, 'Tomorrow')
  // After the reload, the chosen day can't come from the memory of the page any more.
  await page.reload()
  await expect(page.getByRole('button', { name: 'Tomorrow' })).toHaveAttribute(
    'aria-pressed',
    'true',
  )
  await open(page, 'Le Ponton')
  await expect(page.getByText('Tomorrow')).toBeVisible()

  // The first step back leads to /order, the second to the menu that was opened from /menu. The
  // reload adds no step of its own.
  await page.goBack()
  await page.goBack()
  await expect(dish(page, 'Greek salad')).toBeVisible()
  await expect(page.getByText('From €')).not.toHaveCount(0)
})

test('What somebody can’t eat is hidden on one menu, and marked on another one that was filtered before', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/order')
  await open(page, 'La Verrière')
  // This filter is set before the one for allergens, and on another menu, so it shows later
  // whether the two get along.
  await page.getByRole('combobox', { name: 'Category' }).selectOption('Salads')
  await expect(dish(page, 'Roasted tomato soup')).toHaveCount(0)

  await page.goBack()
  await open(page, 'Le Ponton')
  await press(page, /^Filters/)
  await press(page, 'Milk')
  // Hiding is chosen for Le Ponton. The allergen itself counts on other menus too, where dishes
  // are marked instead.
  await press(page, 'Hide')
  await press(page, 'Confirm')
  await expect(dish(page, 'Greek salad')).toHaveCount(0)
  await expect(dish(page, 'Roasted tomato soup')).toBeVisible()

  await page.goBack()
  await open(page, 'La Verrière')
  // The soup is still missing because of the category chosen before, while the salad with milk is
  // shown and marked.
  await expect(dish(page, 'Roasted tomato soup')).toHaveCount(0)
  await expect(page.getByText('Allergens')).toHaveCount(2)
  await open(page, 'Greek salad')
  await page.reload()
  // Playwright evens out whitespace when it compares with a string, so the two blanks in a row
  // don't matter.
  await expect(page.getByRole('alert')).toHaveText('1  allergens selected on the filter: Milk')
})

test('What somebody takes back on one menu is forgotten on all of them', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/order')
  await open(page, 'Le Ponton')
  await press(page, /^Filters/)
  await press(page, 'Milk')
  await press(page, 'Hide')
  await press(page, 'Confirm')
  await expect(dish(page, 'Greek salad')).toHaveCount(0)

  await page.goBack()
  await open(page, 'La Verrière')
  await press(page, /^Filters/)
  await press(page, 'Reset')
  // The filters are closed without "Confirm", so the reset must have taken effect by itself.
  await page.keyboard.press('Escape')
  await expect(page.getByText('Allergens')).toHaveCount(0)
  await page.goBack()
  await open(page, 'Le Ponton')
  // Nothing was changed on this menu since the dish was hidden, so the reset on the other one must
  // have reached it.
  await expect(dish(page, 'Greek salad')).toBeVisible()
})

test('An option adds what is in it, also what the dish itself is free of', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/order')
  await open(page, 'Le Ponton')
  await open(page, 'Greek salad')
  await press(page, 'Nutritional information')
  await press(page, '(320g)')
  // Only lines that begin with the word count, not those that have it further on.
  const fat = page.getByRole('listitem').filter({ hasText: /^Fat/ })
  await expect(fat).toHaveText('Fat26 g')
  await expect(page.getByText('Based on your customization')).toHaveCount(0)

  // The walnuts add 10 g of fat, from 26 to 36, and an allergen that the salad doesn't have.
  await page.getByRole('checkbox', { name: 'Toasted walnuts, Nuts' }).check()
  await expect(fat).toHaveText('Fat36 g')
  // Sections around the right one contain the text as well. The last match in the order of the
  // document is the innermost of them.
  const allergens = page.locator('section', { hasText: 'Based on your customization' }).last()
  await expect(allergens.getByRole('listitem')).toHaveText('Nuts')
})

test('A dish is called vegetarian in the cart only as the kitchen makes it', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/order')
  await open(page, 'Le Ponton')
  await open(page, 'Greek salad')
  await press(page, /^Add to cart/)
  await press(page, /^1 ?Cart/)
  await expect(page.getByText('Vegetarian')).toBeVisible()
  await open(page, 'Greek salad')
  await page.getByRole('checkbox', { name: 'Grilled chicken' }).check()
  // The option was ticked from within the cart, and going back is enough to keep it: no button
  // confirms the change.
  await page.goBack()
  await expect(page.getByText('On top: Grilled chicken')).toBeVisible()
  await expect(page.getByText('Vegetarian')).toHaveCount(0)
})

test('A link to a location leads to its site, and one that can’t says so and leaves no trace', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/order/menus/location/unknown')
  const failure = page.getByRole('alert')
  await expect(failure).toContainText('This location can’t be opened')
  await expect(page.getByRole('link', { name: 'Le Ponton' })).toBeVisible()

  // The location of a site that one has to be invited to.
  await page.goto('/order/menus/location/9')
  await expect(failure).toContainText('This location can’t be opened')
  await expect(page.getByRole('link', { name: 'Le Ponton' })).toBeVisible()
  // The failed attempt must not be reported as a move to another site.
  await expect(page.getByText('You have changed location')).toHaveCount(0)

  // The user is there, also where only the answer gets lost.
  await gateway.script({ call: 'POST /v4/users/activesite', lost: true })
  await page.goto('/order/menus/location/5')
  await expect(page.getByText('You are now at Saltmarsh Hospital')).toBeVisible()
  await expect(page.getByRole('link', { name: 'Staff restaurant' })).toBeVisible()
  // The answer was lost but the change was made, so an error here would be wrong.
  await expect(failure).toHaveCount(0)
})

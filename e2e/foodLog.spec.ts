/*
 * Takes a browser through connecting a user to Fitbit and logging a dish there, against a gateway
 * whose answers and token lifetime the tests set. Steps go by role and visible name, as a user
 * would take them, and the calls that the gateway has recorded show what was really sent. Scripts
 * and lifetimes have to be set before the click whose call they are meant for. The later tests
 * look at what must not happen: a foreign address taking effect, or a dish passing from one user
 * to another.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { signIn } from './support/signIn.ts'
import { submitLogin } from './support/submitLogin.ts'
import { expect, test } from './support/test.ts'

test('A dish goes to the food log, by way of the link to it, and once whatever happens to the token', async ({
  page,
  gateway,
}) => {
  // Exact, because a name otherwise matches on a part of it: 'Log' would also fit 'Log to Fitbit',
  // and a click on two matches fails.
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
  const dialog = page.getByRole('dialog', { name: 'Log to Fitbit' })
  const meal = dialog.getByLabel('Please select a moment')
  await signIn(page, await gateway.addUser(), '/order')
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await page.getByRole('link', { name: 'Greek salad' }).click()
  // Kept before the detour to Fitbit, to tell afterwards that the user is back at the same dish.
  const dish = page.url()
  await page.getByRole('checkbox', { name: /Grilled chicken/ }).check()

  // The token is old as soon as it is there.
  await gateway.setTokenLifetime(0)
  await press('Log to Fitbit')
  await press('Connect')
  await page.getByRole('link', { name: 'Allow' }).click()
  await expect(dialog).toBeVisible()
  await expect(page).toHaveURL(dish)
  // A token fetched from now on outlasts both attempts to log.
  await gateway.setTokenLifetime(3600)

  // Holds for one call: the first attempt gets the 400, the second reaches the gateway's own
  // answer.
  await gateway.script({ call: 'POST /1/user/-/foods/log.json', status: 400 })
  // The button shows the day the other way round: 2027-02-10 becomes 10-02-2027.
  const [year, month, day] = formatDay(new Date()).split('-')
  await expect(dialog.getByRole('button', { name: `${day}-${month}-${year}` })).toBeVisible()
  await meal.selectOption('Lunch')
  await press('Log')
  await expect(page.getByText('We can not log to Fitbit')).toBeVisible()
  // The choice outlives the refusal, so the second attempt selects nothing.
  await expect(meal.locator('option:checked')).toHaveText('Lunch')
  await press('Log')
  await expect(page.getByText('Added on your Fitbit profile')).toBeVisible()
  await expect(dialog).toBeHidden()

  const tokens = await gateway.getCalls('POST /oauth2/token')
  // One call for the link and one for the token that had run out. A third would mean that the
  // refused log had fetched yet another.
  expect(tokens.map(({ status }) => status)).toEqual([200, 200])
  const logs = await gateway.getCalls('POST /1/user/-/foods/log.json')
  expect(logs.map(({ status }) => status)).toEqual([400, 201])
  // With the chicken, though the way to the link has led away from the page.
  const [food] = await gateway.getCalls('POST /1/user/-/foods.json')
  expect(food?.query.protein).toBe('34')
  expect(logs[1]?.body).toMatchObject({ mealTypeId: '3', date: formatDay(new Date()) })
})

test('Nobody is linked to an account, or led away, by an address of somebody else', async ({
  page,
  gateway,
}) => {
  const connect = page.getByRole('button', { name: 'Connect' })
  await signIn(page, await gateway.addUser(), '/fitbit?code=theirs')
  await expect(connect).toBeVisible()
  await expect(page).toHaveURL('/fitbit')
  // Asked after the query has gone from the address, so the page has already dealt with the code,
  // without exchanging it.
  expect(await gateway.getCalls('POST /oauth2/token')).toEqual([])

  await page.goto('/fitbit?referer=https%3A%2F%2Felsewhere.example%2F')
  await connect.click()
  await page.getByRole('link', { name: 'Allow' }).click()
  await expect(page.getByText('You are now connected to Fitbit as Ada Moreau')).toBeVisible()
  await expect(page).toHaveURL('/fitbit')
})

test('A dish that one user wanted to log does not get into the log of the next', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/order')
  await page.getByRole('link', { name: 'Le Ponton' }).click()
  await page.getByRole('link', { name: 'Greek salad' }).click()
  await page.getByRole('button', { name: 'Log to Fitbit' }).click()
  await expect(page.getByRole('button', { name: 'Connect' })).toBeVisible()
  await page.goto('/logout')
  await page.getByRole('button', { name: 'Log out' }).click()

  await submitLogin(page, await gateway.addUser())
  await expect(page).toHaveURL('/home')
  await page.goto('/fitbit')
  await page.getByRole('button', { name: 'Connect' }).click()
  await page.getByRole('link', { name: 'Allow' }).click()
  await expect(page.getByText('You are now connected to Fitbit')).toBeVisible()
  // Staying here shows that the first user's dish no longer leads anywhere.
  await expect(page).toHaveURL('/fitbit')
})

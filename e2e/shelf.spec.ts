/*
 * Opens the link of an article from a fridge while the camera shows the very same link, and counts
 * what is in the cart. Opening the link adds one; the camera's long look, going back and reloading
 * add none.
 */
import { formatDay } from '@/helpers/dates/formatDay'
import { createMenus } from '@/modules/Order/mockResponse/createMenus'
import { chromiumOptions } from '../build/chromiumOptions.ts'
import { lookAtCode } from '../build/lookAtCode.ts'
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

/**
 * The menu is found by its name, as the link needs the id that the mock data gives it for today.
 */
const fridge = createMenus('rivage-campus', formatDay(new Date())).find(
  ({ name }) => name === 'The fridge by the lifts',
)
const getLink = (code: string) => `/order/scan/3/${fridge?.id}/${code}`
const link = getLink('3760001240017')
const args = [...chromiumOptions.args, ...lookAtCode(`https://app.example${link}`)]
test.use({ launchOptions: { ...chromiumOptions, args } })

test('The link of an article puts one more into the cart, however long the camera looks at it', async ({
  page,
  gateway,
}) => {
  const scanner = page.getByRole('dialog', { name: 'Scan article code' })
  const cart = scanner.getByRole('button', { name: /Cart/ })
  const expectToHold = async (count: number) => {
    await expect(scanner).toBeVisible({ timeout: 15_000 })
    // The start is anchored, so that 12 does not pass for 2.
    await expect(cart).toHaveText(new RegExp(`^${count} ?Cart`))
    // Longer than the reader waits between two codes.
    await page.waitForTimeout(2500)
    // The second look comes after the pause, when an article read twice would have raised the
    // count.
    await expect(cart).toHaveText(new RegExp(`^${count} ?Cart`))
  }
  await signIn(page, await gateway.addUser(), link)
  // Location, menus and camera each take their time.
  await expect(scanner).toBeVisible({ timeout: 15_000 })
  await expect(cart).toHaveText(/^1 ?Cart/)
  await page.goto(link)
  // One from the first visit and one from opening the link again make two.
  await expectToHold(2)
  await page.keyboard.press('Escape')
  await expect(scanner).toHaveCount(0)
  await page.getByRole('link', { name: 'Club sandwich' }).click()
  await expect(page.getByRole('heading', { name: 'Club sandwich' })).toBeVisible()
  await page.goBack()
  await expectToHold(2)
  await page.reload()
  await expectToHold(2)

  // The article is unknown but the fridge is right, so only the code can be what is refused, and
  // it is reported once.
  await page.goto(getLink('unknown'))
  await expect(page.getByText('Article was not recognized')).toHaveCount(1)
})

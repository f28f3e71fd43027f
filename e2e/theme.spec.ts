import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

test("People see their organisation's colours for as long as they are signed in", async ({
  page,
  gateway,
}) => {
  const body = { id: 'blue', name: 'Blue', settings: [{ key: 'mainColor', value: '#283897' }] }
  await gateway.script({ call: 'GET /v2/user/theme', body })
  const readColors = () =>
    page.evaluate(() => {
      const { style } = document.documentElement
      return ['--default-shadow', '--default-background-color'].map(name =>
        style.getPropertyValue(name),
      )
    })

  await signIn(page, await gateway.addUser())
  await expect(page.getByRole('heading', { name: 'Services' })).toBeVisible()
  expect(await readColors()).toEqual(['0 2px 4px rgba(124, 138, 220, 0.24)', '#f5f6fc'])

  await page.goto('/logout')
  await page.getByRole('button', { name: 'Log out' }).click()
  await expect.poll(readColors).toEqual(['', ''])
})

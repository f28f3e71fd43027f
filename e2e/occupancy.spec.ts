/*
 * The tests open a page that the app shows in an iframe. One swaps that page for a script that
 * tries to move the whole window, the other takes the network away and gives it back.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

/**
 * A sandboxed frame that may not navigate the top window gets an exception on this assignment.
 * Writing its name on the button makes the result visible to the test.
 */
const leadAway = `<!doctype html><button>Go on</button><script>
  document.querySelector('button').onclick = ({ target }) => {
    try {
      top.location = 'https://evil.example'
    } catch (error) {
      target.textContent = error.name
    }
  }
</script>`

test('The page of somebody else shows in its frame, and can’t take the place of the app', async ({
  page,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/occupancy')
  const frame = page.frameLocator('iframe')
  await expect(frame.getByText('Le Ponton')).toBeVisible()

  await page.route('**/pages/occupancy?*', route =>
    route.fulfill({ contentType: 'text/html', body: leadAway }),
  )
  // The route applies to requests made from now on, so the frame has to load again.
  await page.reload()
  await frame.getByRole('button', { name: 'Go on' }).click()
  await expect(frame.getByText('SecurityError')).toBeVisible()
})

test('Without a network, the page says so, and the frame comes with the network', async ({
  page,
  context,
  gateway,
}) => {
  await signIn(page, await gateway.addUser())
  const link = page.getByRole('main').getByRole('link', { name: 'Occupancy' })
  await link.click()
  const frame = page.getByTitle('Occupancy', { exact: true }).and(page.locator('iframe'))
  await expect(frame).toBeVisible()
  await page.goBack()
  await context.setOffline(true)
  await link.click()
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible()
  await expect(frame).toBeHidden()
  await context.setOffline(false)
  // Nobody presses Retry: the return of the network alone has to bring the frame.
  await expect(page.frameLocator('iframe').getByText('Le Ponton')).toBeVisible()
})

import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'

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
  await page.reload()
  await frame.getByRole('button', { name: 'Go on' }).click()
  await expect(frame.getByText('SecurityError')).toBeVisible()
})

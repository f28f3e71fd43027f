/*
 * Both tests sign a new user in on the news page and follow a piece of news from the list to its
 * own page. The first scripts the gateway to return markup in place of text, the second cuts the
 * network once the page has kept what was read.
 */
import { signIn } from './support/signIn.ts'
import { expect, test } from './support/test.ts'
import { untilKept } from './support/untilKept.ts'

// The reload without a network needs a service worker to answer it, so the browser context has to
// let one register.
test.use({ serviceWorkers: 'allow' })

test('News with markup that would act on the page show their words, and nothing runs', async ({
  page,
  gateway,
}) => {
  const news = {
    id: 'trap',
    title: '<img src=x onerror="taken = 1"> Free lunch',
    details:
      '<p onclick="taken = 1">Only <b>today</b></p><script>taken = 1</script><img src="x" onerror="taken = 1"><a href="javascript:taken = 1">Menu</a>',
  }
  await gateway.script({ call: 'GET /v2/content/homepage', body: { contents: [news] } })
  await gateway.script({ call: 'GET /v2/content', status: 200, body: news })
  await signIn(page, await gateway.addUser(), '/content')
  await expect(page.getByText('Only today Menu')).toBeVisible()
  await page.getByRole('link', { name: 'Free lunch' }).first().click()
  await page.getByText('Only today').click()
  await page.getByText('Menu').click()
  // An assignment to an undeclared name in such a script or handler would create a property of
  // window. Checking for the name after the three clicks therefore catches whichever of the
  // snippets ran.
  expect(await page.evaluate(() => 'taken' in window)).toBe(false)
})

test('What somebody has read of the site is there without a network', async ({
  page,
  context,
  gateway,
}) => {
  await signIn(page, await gateway.addUser(), '/content')
  await page.getByRole('link', { name: 'The terrace is open again' }).click()
  const paragraph = page.getByText('Twelve new tables')
  await expect(paragraph).toBeVisible()
  await page.goto('/content_page/Safety%20%26%20first%20aid')
  const advice = page.getByText('Say where you are')
  await expect(advice).toBeVisible()
  // Going offline before the copies are stored would make the reload fail for want of time.
  await untilKept(page)

  await context.setOffline(true)
  await page.reload()
  await expect(advice).toBeVisible()
  await expect(page.getByRole('img', { name: 'When every minute counts' })).toBeVisible()
  await page.goto('/content')
  await page.getByRole('link', { name: 'The terrace is open again' }).click()
  await expect(paragraph).toBeVisible()
})

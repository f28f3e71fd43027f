/*
 * Runs the app as it lives inside a phone, where payment and an organisation's sign-in open in a
 * separate web view, and where messages, the splash screen and the keyboard belong to the system.
 * The first tests run once for each phone system and check that the user comes back to the app.
 * The later ones set safe areas for the phone's own bars and measure that nothing to press or read
 * stays beneath them. The phone's state is polled, as it changes some time after the page does.
 */
import type { Page, Route } from '@playwright/test'
import { IdentityProvider } from '@/helpers/constants/IdentityProvider'
import { foodCart } from './support/carts.ts'
import { campusPages } from './support/mainPages.ts'
import { openPage } from './support/openPage.ts'
import type { PhoneSystem } from './support/playShell.ts'
import { press } from './support/press.ts'
import { signIn } from './support/signIn.ts'
import { submitLogin } from './support/submitLogin.ts'
import { expect, test } from './support/test.ts'

const openRequest = async (page: Page) => {
  // This is a full load, so whatever the summary holds afterwards comes from storage and not from
  // memory.
  await page.goto('/service_request/create')
  await press(page, 'Select Office 02')
  const summary = page.getByLabel('Summary of the request')
  await expect(summary).toBeVisible()
  return summary
}

for (const [system, where] of [
  ['android', 'On Android'],
  ['ios', 'On an iPhone'],
] satisfies [PhoneSystem, string][]) {
  test(`${where}, who has paid is back in the app, with an order`, async ({
    page,
    playShell,
    gateway,
  }) => {
    const { phone } = await playShell(system)
    await signIn(page, await gateway.addUser(), foodCart.menuPath)
    await foodCart.fill(page)
    await press(page, /Pay now/)
    // The payment page is in the phone's web view and not in the app's own page, so the press goes
    // there.
    await press(phone.web, /^Pay$/)
    await expect(page.getByRole('heading', { name: foodCart.confirmed })).toBeVisible()
    // Back at the blank page, the web view no longer shows the payment.
    await expect(phone.web).toHaveURL('about:blank')
  })

  test(`${where}, who registers with an organisation's address signs in there, and is in`, async ({
    page,
    playShell,
    gateway,
  }) => {
    const { phone } = await playShell(system)
    const email = 'new@nelts.example'
    const provider = IdentityProvider.NELTS
    // The account is known to the organisation before the test starts, and its password is the one
    // typed on the organisation's page.
    const { password } = await gateway.addUser({ context: { email }, provider })
    await page.goto('/account/information')
    await page.getByLabel('Email').fill(email)
    await press(page, 'Continue')
    await phone.web.getByLabel('E-mail').fill(email)
    await phone.web.getByLabel('Password').fill(password)
    await press(phone.web, 'Sign in')
    await expect(page).toHaveURL('/home')
    await expect(phone.web).toHaveURL('about:blank')
  })

  test(`${where}, a half-written request outlives the end of the app`, async ({
    page,
    playShell,
    context,
    gateway,
  }) => {
    await playShell(system)
    await signIn(page, await gateway.addUser())
    // The sign-in has to be finished before the next address is loaded, or it would be
    // interrupted.
    await expect(page).toHaveURL('/home')
    const summary = await openRequest(page)
    await summary.fill('Broken lamp')
    // Closing the page ends the app, while the context keeps its storage for the new page.
    await page.close()
    await expect(await openRequest(await context.newPage())).toHaveValue('Broken lamp')
  })

  test(`${where}, the next user gets no message of one who has left without a network`, async ({
    page,
    playShell,
    context,
    gateway,
  }) => {
    const { phone, push } = await playShell(system)
    await signIn(page, await gateway.addUser())
    await expect.poll(() => phone.isRegistered).toBe(true)
    // The page has to be open before the network goes, as it is the logout itself that must work
    // offline.
    await openPage(page, '/logout')
    await context.setOffline(true)
    await press(page, 'Log out')
    // The phone gives up its registration even though the back end cannot be told.
    await expect.poll(() => phone.isRegistered).toBe(false)
    // This message comes between the two users, when no one is registered. It must not appear
    // later either.
    await push({ title: 'Your parcel', body: 'For the last user' })
    await context.setOffline(false)

    await submitLogin(page, await gateway.addUser())
    await expect.poll(() => phone.isRegistered).toBe(true)
    const message = { title: 'Your lunch', body: 'For this user' }
    await push(message)
    // The arrays must have the same length, so the message for the last user would fail the test
    // here.
    await expect.poll(() => phone.shown).toMatchObject([message])
  })
}

for (const [how, answer, text] of [
  ['comes late', (route: Route) => route.continue(), 'Hello'],
  ['never comes', (route: Route) => route.abort(), 'Please try again later'],
] as const) {
  test(`The splash screen goes also where the part for phones ${how}`, async ({
    page,
    playShell,
  }) => {
    const { phone } = await playShell('android')
    // The clock is installed first, as the handler below moves it while the app is still loading.
    await page.clock.install()
    await page.route('**/phoneDevice*', async route => {
      // The request is held while ten seconds pass for the page, so its timers run out before the
      // part arrives or fails.
      await page.clock.runFor(10_000)
      await answer(route)
    })
    await page.goto('/')
    await expect(page.getByText(text)).toBeVisible()
    await expect.poll(() => phone.isCovered).toBe(false)
  })
}

/** Around a camera, and for the three buttons of an Android phone. */
const bars = { top: 47, bottom: 48 }

const setBars = async (page: Page, insets: object) => {
  // Safe areas can be set only through the browser's own protocol, which ties this to Chromium.
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets })
}

/** What people press or read that lies under the phone's own bars, however far they scroll. */
const findCovered = (page: Page) =>
  page.evaluate(({ top, bottom }) => {
    const find = (isCovered: (box: DOMRect) => boolean) =>
      [...document.querySelectorAll('a, button, input, select, textarea, h1, h2')]
        .filter(element => {
          const box = element.getBoundingClientRect()
          // Elements one pixel wide are text for screen readers, and those outside the window are
          // not in sight at this scroll position.
          const isSeen = box.width > 1 && box.bottom > 0 && box.top < innerHeight
          return isSeen && element.checkVisibility() && isCovered(box)
        })
        .map(({ textContent }) => textContent)
    // At the very top nothing can be scrolled further down, so what the upper bar covers here
    // stays covered. An instant jump leaves no animation to measure in.
    scrollTo({ top: 0, behavior: 'instant' })
    const above = find(box => box.top < top)
    // The distance is cut to the end of the page. There the lower bar counts: in a window 700
    // high, a button that ends at 660 is covered, since 660 is more than 700 - 48 = 652.
    scrollTo({ top: 1e6, behavior: 'instant' })
    return [...above, ...find(box => box.bottom > innerHeight - bottom)]
  }, bars)

test("Nothing lies under a phone's own bars, on any page", async ({ page, gateway }) => {
  await setBars(page, bars)
  // The address goes into the message of a failure, as the same check runs on many pages.
  const look = async () => expect(await findCovered(page), page.url()).toEqual([])

  await page.goto('/')
  await expect(page.getByLabel('Email')).toBeVisible()
  await look()
  await submitLogin(page, await gateway.addUser())
  await expect(page).toHaveURL('/home')
  const others = ['/events/details/yoga-class', '/account/password_change', '/account/information']
  for (const path of [...campusPages, ...others]) {
    await openPage(page, path)
    await look()
    // The tutorials are confirmed before the next page is opened, after they have been measured
    // themselves.
    if (path.endsWith('tutorials')) await press(page, 'Ok')
  }
  await openRequest(page)
  await look()

  await openPage(page, foodCart.menuPath)
  await foodCart.fill(page)
  // The cart is measured with something in it, as an empty one would lack the buttons that matter
  // here.
  await look()
  await page.getByRole('radio', { name: 'Pay these items on pickup' }).check()
  await press(page, /^Pay these items on pickup/)
  await expect(page.getByRole('heading', { name: foodCart.confirmed })).toBeVisible()
  await look()
})

test('On a phone on its side, bars and sheets end beside its buttons, and make room for the keyboard', async ({
  page,
  playShell,
  gateway,
}) => {
  const { emit } = await playShell('android')
  await page.setViewportSize({ width: 700, height: 360 })
  // On its side, the phone has its buttons at the right instead of below.
  await setBars(page, { top: 24, right: 48 })
  await signIn(page, await gateway.addUser(), '/events')
  const navigation = page.getByRole('navigation')
  await expect(navigation).toBeInViewport()
  await press(page, /Filters/)
  for (const bar of [navigation, page.getByRole('dialog')]) {
    const end = await bar.evaluate(element => element.getBoundingClientRect().right)
    // The window is 700 wide and the buttons take 48, which leaves 652.
    expect(end).toBeLessThanOrEqual(652)
  }
  await emit('keyboardDidShow')
  // The window itself has not changed its size, so the navigation leaves because of the event
  // alone.
  await expect(navigation).not.toBeInViewport()
})

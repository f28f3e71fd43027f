/*
 * Walks two users through the built app in WebKit, one after the other, against a single served
 * build. Both sign in and open their services in turn; the guest also checks that the way back
 * returns to the same place in a list, and orders a dish. Each user has a browser of their own,
 * closed before the script goes on.
 */
import { otherUsers, sampleUser } from '../gateway/sampleUsers.ts'
import type { User } from '../gateway/users.ts'
import { openWebKit } from './openWebKit.ts'
import { serveBuild } from './serveBuild.ts'

const app = await serveBuild()

const signIn = async ({ context, password }: User) => {
  const browser = await openWebKit()
  console.log(`\n${context.firstName} opens WebKit ${browser.version}:`)
  await browser.open(app.origin)
  await browser.type('//input[@type="email"]', context.email)
  await browser.tap('//button[.="Continue"]')
  await browser.type('//input[@type="password"]', password)
  await browser.tap('//button[.="Login"]')
  await browser.tap('//a[.="See all"]')
  return browser
}
type WebKit = Awaited<ReturnType<typeof signIn>>

const service = (path: string) => `//li[.//a[@href="${path}"]]`

/**
 * Collects the paths first and then visits them one by one, going back to the list each time,
 * since the next tap looks for its item there.
 */
const openServices = async (browser: WebKit) => {
  const paths = await browser.read(() => {
    const links = document.querySelectorAll('main li a[href^="/"]')
    // Gives false below ten links, so that a list still filling up isn't taken for the whole.
    return links.length > 9 && Array.from(links, link => link.getAttribute('href') ?? '')
  })
  for (const path of paths) {
    await browser.tap(service(path))
    const title = await browser.read(() => {
      const { title, body } = document
      if (body.querySelector('.error-boundary-title')) return 'broken'
      // False while the title is still that of the list or the page is loading; after that, the
      // new page's title.
      return !title.startsWith('Services') && !body.textContent.includes('Loading...') && title
    })
    if (title === 'broken') throw new Error(`${path} shows an error.`)
    console.log(`  ${path}: ${title}`)
    await browser.goBack()
  }
}

/** By its heading: the link within has no place of its own for the driver. */
const tile = (title: string) => `//*[self::h2 or self::h3 or self::h4][.="${title}"]`

const returnToTile = async (browser: WebKit, name: string) => {
  await browser.goBack()
  // The name goes in as an argument, since the function runs in the page and can't see this scope.
  // A link counts only while its top edge is inside the window.
  await browser.read(title => {
    const links = [...document.querySelectorAll('a')].filter(a => a.textContent === title)
    return links.some(link => {
      const { top } = link.getBoundingClientRect()
      return top > 0 && top < innerHeight
    })
  }, name)
  console.log(`  ${name}: still on the screen after a look at it`)
}

const lookAtLateEvent = async (browser: WebKit, name: string) => {
  await browser.tap(service('/events'))
  // The parentheses make `last()` count over the whole page. Without them it would pick the last
  // match within each parent.
  await browser.tap(`(${tile(name)})[last()]`)
  await browser.read(title => document.title.startsWith(title), name)
  await returnToTile(browser, name)
  await browser.goBack()
}

/**
 * Reaches the payment page, goes back to the cart, adds one more of the dish and only then pays,
 * so that one portion becomes two.
 */
const order = async (browser: WebKit, dish: string) => {
  await browser.tap(service('/order'))
  await browser.tap(tile('Le Ponton'))
  await browser.tap(tile(dish))
  await browser.tap('//button[starts-with(., "Add to cart")]')
  await returnToTile(browser, dish)

  const payNow = '//button[contains(., "Pay now")]'
  await browser.tap('//button[contains(., "View in cart")]')
  await browser.tap('//option[.="Counter by the river"]')
  await browser.tap('(//select)[2]/option[3]')
  await browser.tap(payNow)
  await browser.read(() => document.title === 'Payment')
  await browser.goBack()
  await browser.tap(`//button[@aria-label="${dish} - add one"]`)
  await browser.tap(payNow)
  await browser.tap('//button[.="Pay"]')
  await browser.read(() => document.body.textContent.includes('Your order is now confirmed'))
  console.log(`  ${dish}: ordered twice, and paid after a way back from the payment page`)
}

const guest = await signIn(sampleUser)
await openServices(guest)
await lookAtLateEvent(guest, 'First aid: the first ten minutes')
await order(guest, 'Greek salad')
await guest.close()

// The shop is elsewhere.
const camper = await signIn(otherUsers['Orders from the shop of a camp'])
await openServices(camper)
await camper.close()

await app.close()
console.log('\nAll is well.')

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

const openServices = async (browser: WebKit) => {
  const paths = await browser.read(() => {
    const links = document.querySelectorAll('main li a[href^="/"]')
    return links.length > 9 && Array.from(links, link => link.getAttribute('href') ?? '')
  })
  for (const path of paths) {
    await browser.tap(service(path))
    const title = await browser.read(() => {
      const { title, body } = document
      if (body.querySelector('.error-boundary-title')) return 'broken'
      return !title.startsWith('Services') && !body.textContent.includes('Loading...') && title
    })
    if (title === 'broken') throw new Error(`${path} shows an error.`)
    console.log(`  ${path}: ${title}`)
    await browser.goBack()
  }
}

/** By its heading: the link within has no place of its own for the driver. */
const tile = (title: string) => `//*[self::h2 or self::h3 or self::h4][.="${title}"]`

const order = async (browser: WebKit, dish: string) => {
  await browser.tap(service('/order'))
  await browser.tap(tile('Le Ponton'))
  await browser.tap(tile(dish))
  await browser.tap('//button[starts-with(., "Add to cart")]')
  await browser.goBack()
  await browser.read(title => {
    const link = [...document.querySelectorAll('a')].find(a => a.textContent === title)
    const { top = 0 } = link?.getBoundingClientRect() ?? {}
    return top > 0 && top < innerHeight
  }, dish)
  console.log(`  ${dish}: still on the screen after a look at it`)

  await browser.tap('//button[contains(., "View in cart")]')
  await browser.tap('//label[starts-with(., "Pay these items")]')
  await browser.tap('//option[.="Counter by the river"]')
  await browser.tap('(//select)[2]/option[3]')
  await browser.tap('//button[starts-with(., "Pay these items")]')
  await browser.read(() => document.body.textContent.includes('Your order is now confirmed'))
  console.log(`  ${dish}: ordered`)
}

const guest = await signIn(sampleUser)
await openServices(guest)
await order(guest, 'Greek salad')
await guest.close()

// The shop is elsewhere.
const camper = await signIn(otherUsers['Orders from the shop of a camp'])
await openServices(camper)
await camper.close()

await app.close()
console.log('\nAll is well.')

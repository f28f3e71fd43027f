/*
 * Opens the main pages in other languages and collects each text that is still English. The
 * language files are read from disk first: what English says and the other language nowhere does
 * becomes the list of suspects. Then two users, one for each kind of site, log in and visit their
 * pages, and each line seen or heard is held against that list. The finds are gathered over all
 * pages and compared once at the end, so a single run names them all.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { camp } from '@/modules/Core/mockResponse/sites'
import { ageBrowser } from './support/ageBrowser.ts'
import { campPages, campusPages } from './support/mainPages.ts'
import { openPage } from './support/openPage.ts'
import { press } from './support/press.ts'
import { expect, test } from './support/test.ts'

const modules = 'src/modules'
const shared = 'src/helpers/languages/shared'
/**
 * The paths are relative, so the tests have to be started from the root of the project.
 */
const folders = [shared, ...readdirSync(modules).map(name => join(modules, name, 'languages'))]

/** All texts of a language, by where they stand. */
const readTexts = (code: string) => {
  const texts = new Map<string, string>()
  // Goes down into nested objects and joins the keys with spaces: `{ "a": { "b": "x" } }` in a
  // folder is kept as "folder a b". Without the folder in front, equal keys of two modules would
  // overwrite each other.
  const add = (value: string | object, name: string) => {
    if (typeof value === 'string') texts.set(name, value.trim())
    else for (const [key, part] of Object.entries(value)) add(part, `${name} ${key}`)
  }
  for (const folder of folders) {
    try {
      add(JSON.parse(readFileSync(join(folder, `${code}.json`), 'utf8')), folder)
    } catch {
      // A module without texts.
    }
  }
  return texts
}

/** What English says and the language nowhere does. */
const listEnglish = (code: string) => {
  // Texts are compared by what they say, not by where they stand. A word that the language shares
  // with English, in any of its files, is therefore not taken for a missing translation.
  const own = new Set([...readTexts(code).values()].map(text => text.toLowerCase()))
  return [...readTexts('en-US').values()]
    .map(text => text.toLowerCase())
    .filter(text => !own.has(text))
}

/** Everything that a page says, also to those who only listen. */
const readPage = async (page: Page) => {
  // These attributes are not part of the inner text, but screen readers may speak them.
  const heard = await page.evaluate(() =>
    ['aria-label', 'alt', 'placeholder', 'title'].flatMap(name =>
      [...document.querySelectorAll(`[${name}]`)].map(element => element.getAttribute(name) ?? ''),
    ),
  )
  const seen = await page.locator('body').innerText()
  // Lines are the unit of comparison, because the list holds whole texts.
  return [...seen.split('\n'), ...heard].map(text => text.trim())
}

for (const { code, phone, isOld } of [
  { code: 'de-DE', phone: 'a new phone', isOld: false },
  { code: 'ja-JP', phone: 'an old phone', isOld: true },
]) {
  // `test.use` applies to a whole group, so each language needs its own.
  test.describe(code, () => {
    test.use({ locale: code })
    test(`On ${phone}, the main page of every module is all in the language of its reader`, async ({
      browser,
      baseURL,
      gateway,
    }) => {
      test.slow()
      const english = new Set(listEnglish(code))
      // The key is built as `readTexts` builds it: the folder, a space, then the name of the text.
      const loading = readTexts(code).get(`${shared} Loading...`) ?? ''
      const users = [
        { user: await gateway.addUser(), paths: campusPages },
        { user: await gateway.addUser({ siteId: camp.id }), paths: campPages },
      ]
      const strange: string[] = []
      for (const { user, paths } of users) {
        // A context for each user keeps the login of the first from reaching the second.
        const context = await browser.newContext({ baseURL, locale: code })
        if (isOld) await ageBrowser(context)
        const page = await context.newPage()
        await page.goto('/')
        // The fields are found by type and sent with Enter, since their labels depend on the
        // language.
        await page.locator('input[type=email]').fill(user.context.email)
        await page.keyboard.press('Enter')
        await page.locator('input[type=password]').fill(user.password)
        await page.keyboard.press('Enter')
        await expect(page.locator('nav a').first()).toBeVisible()
        for (const path of paths) {
          await openPage(page, path, loading)
          // After a redirect, the texts of another page would be read under this path.
          expect(new URL(page.url()).pathname).toBe(path)
          await expect(page.locator('.error-boundary-title'), path).toHaveCount(0)
          const said = await readPage(page)
          // Braces point to a placeholder that was not filled in.
          const found = said.filter(
            text => english.has(text.toLowerCase()) || /Ref:|[{}]/.test(text),
          )
          strange.push(...found.map(text => `${path}: ${text}`))
          // Until then, they stand in the place of the requests.
          if (path.endsWith('tutorials')) await press(page, 'OK')
        }
        await context.close()
      }
      // A text may be found repeatedly on one page; the set names it once for each path.
      expect([...new Set(strange)]).toEqual([])
    })
  })
}

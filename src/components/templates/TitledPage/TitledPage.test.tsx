/*
 * Runs the titled page in a browser with the global styles, since the checks read positions,
 * focus, scrolling and the window's title. The navigation bar is loaded once beforehand. The route
 * is shared by all tests, so each starts at /faq again.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-react'
import { SampleStore } from '@/components/gallery/SampleStore'
import { onDemandNavBar } from '@/components/organisms/NavigationBar/onDemandNavBar'
import { appHistory } from '@/helpers/navigation/appHistory'
import '@/components/styles/global.css'
import { Layout } from '../Layout/Layout'
import { TitledPage } from './TitledPage'

beforeAll(async () => {
  await onDemandNavBar.load()
})
beforeEach(() => appHistory.push('/faq'))
afterEach(() => page.viewport(375, 667))

const long = <div style={{ height: 3000 }}>Long</div>
const actions = [{ label: 'Send' }]

test('has a title bar only with a title, be it empty', async () => {
  const { rerender } = await render(<TitledPage />, { wrapper: SampleStore })
  const bar = page.getByRole('banner')
  // Once the navigation is visible the page has been rendered, so a banner that is not found is
  // really absent.
  await expect.element(page.getByRole('navigation')).toBeVisible()
  expect(bar.query()).toBeNull()
  await rerender(<TitledPage title="" />)
  await expect.element(bar).toBeVisible()
})

test('a page names itself in the window, the thing before its kind, and gets the focus', async () => {
  const { rerender } = await render(<TitledPage title="Questions" />, { wrapper: SampleStore })
  expect(document.title).toBe('Questions – Pirex')
  await rerender(
    <TitledPage title="Questions">
      <Layout topContent={<h2>Parking</h2>} />
    </TitledPage>,
  )
  // The heading within the layout comes first, then the page's title, then the app's name.
  expect(document.title).toBe('Parking – Questions – Pirex')
  // A new key mounts the page afresh. The second round has the same title, so the focus must
  // follow the mounting and not a change of text.
  for (const key of ['the next page', 'another one of the same name']) {
    await rerender(<TitledPage key={key} title="Contacts" />)
    await expect.element(page.getByRole('heading', { name: 'Contacts' })).toHaveFocus()
  }
})

test('what the index page has for other browsers never names the window', async () => {
  // A level-one heading outside the rendered page, which must not be taken for the page's name.
  const fallback = document.createElement('div')
  fallback.id = 'fallback'
  fallback.innerHTML = '<h1>Sorry</h1>'
  document.body.append(fallback)
  document.title = 'Pirex'
  await render(<TitledPage />, { wrapper: SampleStore })
  expect(document.title).toBe('Pirex')
  fallback.remove()
})

test('keeps the services out of the pages that lead into the app', async () => {
  appHistory.push('/access/login')
  await render(<TitledPage title="Login" />, { wrapper: SampleStore })
  // Waits for the page's heading, so that the navigation is not looked for too early.
  await expect.element(page.getByRole('heading')).toBeVisible()
  expect(page.getByRole('navigation').query()).toBeNull()
})

/**
 * True for an element wholly inside the window; one that ends exactly at the lower edge still
 * counts.
 */
const isInView = (element: Element) => {
  const { top, bottom } = element.getBoundingClientRect()
  return top > 0 && bottom <= window.innerHeight
}

test.each([
  [
    'the page',
    <TitledPage key="1" title="Order" actions={actions}>
      {long}
    </TitledPage>,
  ],
  [
    'two columns',
    <TitledPage key="2" title="Order">
      <Layout secondColumn={long} bottomBar={{ type: 'actionsBar', actions }}>
        {long}
      </Layout>
    </TitledPage>,
  ],
])('the actions of %s stay above the navigation from top to end', async (_, content) => {
  await render(content, { wrapper: SampleStore })
  const button = page.getByRole('button', { name: 'Send' })
  const bar = page.getByRole('navigation')
  await expect.element(bar).toBeVisible()
  // The content is 3000 pixels high, so 9000 is cut to the lowest position there is.
  for (const top of [0, 1500, 9000]) {
    window.scrollTo(0, top)
    expect(isInView(button.element()) && isInView(bar.element())).toBe(true)
    const { bottom } = button.element().getBoundingClientRect()
    expect(bottom).toBeLessThan(bar.element().getBoundingClientRect().top)
  }
})

test('a page begins at its top, and the one before is found where it was left', async () => {
  await render(<TitledPage title="Questions">{long}</TitledPage>, { wrapper: SampleStore })
  await expect.element(page.getByText('Long')).toBeVisible()
  window.scrollTo(0, 800)
  // Only the query changes here, so the page stays at 800; the new path below starts at 0.
  appHistory.push('/faq?open=1')
  expect(window.scrollY).toBe(800)
  appHistory.push('/faq/1')
  expect(window.scrollY).toBe(0)
})

/*
 * Runs the whole module in a browser against a fake back end, from the list to the switch of a
 * site. Each test sets its answers before it opens the module, and most also fix what the device
 * says about its position. Answers that are held back make the states in between visible, such as
 * a list that is still loading or a switch under way. After each test the store and the device are
 * emptied, so that no site or search leaks into the next one.
 */
import { keys } from 'idb-keyval'
import { afterEach, expect, onTestFinished, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { checkCameraAccess } from '@/components/organisms/QrCodeReader/checkCameraAccess'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { runningCalls } from '@/helpers/fetch/runningCalls'
import { appHistory } from '@/helpers/navigation/appHistory'
import { localState } from '@/helpers/persistence/localState'
import { settings } from '@/helpers/settings/settings'
import { store } from '@/helpers/store/store'
import { campus, fieldTeams, hospital } from '@/modules/Core/mockResponse/sites'
import { switchSiteWithRedirect } from '../api/switchSiteWithRedirect'
import Sites from './Sites'

const getSites = 'GET /v4/sites/available-sites'
const sites = json({ sites: [fieldTeams, campus, hospital] })
const tile = (name: string) => page.getByRole('button', { name })
/**
 * In the order of the page. A list item without a heading gives undefined, so a stray item makes
 * the comparison fail.
 */
const getTitles = () =>
  page
    .getByRole('listitem')
    .elements()
    .map(item => item.querySelector('h2, h3')?.textContent)

/** The user sits in Bristol, or nobody knows where. */
const locate = (isKnown: boolean) =>
  vi.spyOn(navigator.geolocation, 'getCurrentPosition').mockImplementation((onSuccess, onError) => {
    const coords = { latitude: 51.45, longitude: -2.58 }
    if (isKnown) onSuccess({ coords } as GeolocationPosition)
    else onError?.({ message: 'refused' } as GeolocationPositionError)
  })

/** The next user finds nothing on the device. */
afterEach(async () => {
  // A call that is still running could write its answer after the logout, so the logout waits for
  // the last one. The storage is emptied asynchronously, hence the second wait.
  await expect.poll(runningCalls.areAny).toBe(false)
  store.dispatch({ type: 'LOGOUT' })
  await vi.waitFor(async () => expect(await keys(localState)).toEqual([]))
})

test('a site is looked at before it is chosen, and leads on to the page that wanted one', async () => {
  locate(false)
  const calls = fakeBackEnd({
    [getSites]: sites,
    'POST /v4/users/activesite': status(202),
    'GET /v2/user/context': () => {
      // The 202 says only that the choice was accepted. The new site arrives with the context, so
      // this fake answer also dispatches that it was entered.
      store.dispatch({ type: 'SITE_ENTERED', site: hospital.id })
      return Response.json({ contactId: 'ada', site: hospital })
    },
  })
  await openModule(Sites, '/faq')
  // Starts from a page outside the module and asks for a site on behalf of another one, which is
  // where the switch must lead in the end.
  switchSiteWithRedirect('/service_request/create')
  // Counted from zero: the third link belongs to the hospital, which is the third site in the
  // answer.
  await page.getByRole('link', { name: 'See details' }).nth(2).click()
  await expect.element(page.getByText('2 Harbour Walk, Bristol, BS1 6XN')).toBeVisible()
  expect(calls.map(({ name }) => name)).not.toContain('POST /v4/users/activesite')

  // Taken on the details page, to show below that the switch replaces this entry and adds none.
  const { length } = history
  await page.getByRole('button', { name: 'Select this site' }).click()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/service_request/create'))
  expect(history.length).toBe(length)
  const post = calls.find(({ name }) => name === 'POST /v4/users/activesite')
  expect(post?.body).toEqual({ siteId: hospital.id })
})

test('the nearest sites come first, in the list and on the map', async () => {
  // Not every brand asks where the user is.
  settings.APP_NAME = 'Zarn'
  // The position in Bristol turns the order of the answer round: field teams, campus, hospital
  // become hospital, campus, field teams.
  locate(true)
  fakeBackEnd({ [getSites]: sites })
  await openModule(Sites, '/sites')
  await expect.poll(getTitles).toEqual([hospital.name, campus.name, fieldTeams.name])

  await page.getByRole('button', { name: 'Map' }).click()
  await page.getByTitle('Saltmarsh Hospital').click()
  await expect.element(page.getByText('Bristol, United Kingdom')).toBeVisible()
  // A site can stand in the list and still have no marker on the map.
  expect(page.getByTitle('Field Teams Europe').query()).toBeNull()
})

test('a search looks in names and addresses, and is still there after a look at a site', async () => {
  locate(false)
  fakeBackEnd({ [getSites]: sites })
  await openModule(Sites, '/sites')
  // One word is from the address, "2 Harbour Walk", the other from the name, "Saltmarsh Hospital",
  // and they stand in neither's order. Both must match, which leaves one site.
  await page.getByLabelText('Search').fill('walk saltmarsh')
  await expect.element(page.getByText('Search results')).toBeVisible()
  await expect.poll(getTitles).toEqual([hospital.name])

  await page.getByRole('link', { name: 'See details' }).click()
  await expect.element(page.getByText('2 Harbour Walk, Bristol, BS1 6XN')).toBeVisible()
  // The list is mounted anew here. The search survives because its settings are held above the
  // routes.
  appHistory.goBack()
  await expect.element(page.getByText('Search results')).toBeVisible()
  await expect.element(page.getByLabelText('Search')).toHaveValue('walk saltmarsh')
})

test('the camera waits for the answer that there is no site', async () => {
  locate(false)
  const held = holdAnswer()
  fakeBackEnd({ [getSites]: held.answer })
  await openModule(Sites, '/sites')
  // Proves that the page is drawn before the scanner is looked for; otherwise its absence would
  // say nothing.
  await expect.element(page.getByRole('button', { name: 'Add site with code' })).toBeVisible()
  const scanner = page.getByRole('dialog', { name: 'Add site with QR Scanner' })
  expect(scanner.query()).toBeNull()
  // An empty list opens the scanner, whereas a list that is not there yet does not.
  held.send(Response.json({ sites: [] }))
  await expect.element(scanner).toBeVisible()
})

test('the camera stays away when the site of a code could not be joined', async () => {
  locate(false)
  const held = holdAnswer()
  fakeBackEnd({
    [getSites]: json({ sites: [] }),
    'GET /v4/registrations/codes': json({ site: hospital }),
    'POST /v4/users/activesite': held.answer,
  })
  await openModule(Sites, '/sites')
  const scanner = page.getByRole('dialog', { name: 'Add site with QR Scanner' })
  await expect.element(scanner).toBeVisible()
  // The empty list has opened the scanner, which has to go before the button for typing a code can
  // be used.
  await userEvent.keyboard('{Escape}')
  const add = page.getByRole('button', { name: 'Add site with code' })
  await add.click()
  await page.getByLabelText('Enter site code').fill('saltmarsh')
  await page.getByRole('button', { name: 'Validate' }).click()
  // The code is found and the switch is running, so the loading page has taken the place of the
  // list.
  await expect.element(add).not.toBeInTheDocument()
  // The refusal brings the list back, still empty. Only the remembered find of the code now keeps
  // the scanner shut.
  held.send(new Response(null, { status: 403 }))
  await expect.element(add).toBeVisible()
  // Right after the return a scanner might merely be late, so its absence is checked once this
  // call has gone through.
  await vi.waitFor(checkCameraAccess)
  expect(scanner.query()).toBeNull()
})

test('the dialog for a code keeps its width when it says what is wrong', async () => {
  // Registered before the size changes, so that a failing test gives the small viewport back, too.
  onTestFinished(() => page.viewport(375, 667))
  await page.viewport(1440, 900)
  fakeBackEnd({ [getSites]: sites, 'GET /v4/registrations/codes': status(404) })
  await openModule(Sites, '/sites')
  await page.getByRole('button', { name: 'Add site with code' }).click()
  await page.getByLabelText('Enter site code').fill('saltmarsh')
  const getWidth = () => page.getByRole('dialog').element().clientWidth
  const width = getWidth()
  // The 404 leaves the dialog open, as it closes only for a site that was found.
  await page.getByRole('button', { name: 'Validate' }).click()
  await expect.element(page.getByRole('alert')).toBeVisible()
  expect(getWidth()).toBe(width)
})

test('a page for a site that the user may not choose leads to the others', async () => {
  locate(false)
  // A failed fetch is no proof that the site is unknown: the page offers a retry and does not
  // redirect.
  fakeBackEnd({ [getSites]: status(500) })
  await openModule(Sites, '/sites/elsewhere/details')
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect.element(retry).toBeVisible()
  fakeBackEnd({ [getSites]: sites })
  await retry.click()
  // Now the list has come without "elsewhere", and that is what leads to the list of sites.
  await expect.element(tile('Rivage Campus')).toBeVisible()
  expect(appHistory.location.pathname).toBe('/sites')
})

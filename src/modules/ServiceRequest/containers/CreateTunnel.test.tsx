/*
 * Walks through the making of a request as a user does, from the choice of a place to the
 * thank-you or failure page, with the back end replaced. `fakeBackEnd` takes answers by method and
 * path, a second argument answers whatever has no entry, and it returns the calls that it records.
 * Calling it again during a test swaps the answers and starts a new list, so a call has to be
 * looked for in the list that was current when it went out. `holdAnswer` keeps a call open until
 * `send`, which leaves time to go elsewhere meanwhile.
 */
import { ToastContainer } from 'react-toastify'
import { expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { chooseForTest } from '@/components/molecules/Attachments/chooseForTest'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { runningCalls } from '@/helpers/fetch/runningCalls'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getHistoryEntry } from '@/helpers/navigation/historyEntry'
import { submitRequest } from '../actions/submitRequest'
import ServiceRequest from './ServiceRequest'

const search = 'GET /v3/servicerequest/locationsearch'
const create = 'POST /v2/servicerequest'
const createPath = '/service_request/create'

/**
 * `around` runs from the nearest enclosing place to the outermost. East gets the id "East,Floor
 * 1,House A" and the parent id "Floor 1,House A", which is just what the entry for Floor 1 gets as
 * its own id. The tree holds together only while each enclosing place is listed with the same
 * names in the same order.
 */
const place = (level: number, name: string, ...around: string[]) => ({
  id: [name, ...around].join(),
  name,
  title: [name, ...around].join(', '),
  level: { level },
  parent: around.length ? { id: around.join() } : undefined,
})
/**
 * Room 10 stands before Room 9 here, and sorting by plain text would leave it there, so only a
 * comparison by number gives the order that the tests expect.
 */
const places = [
  place(4, 'Room 10', 'East', 'Floor 1', 'House A'),
  place(4, 'Room 9', 'East', 'Floor 1', 'House A'),
  place(3, 'East', 'Floor 1', 'House A'),
  place(2, 'Floor 1', 'House A'),
  place(1, 'House A'),
  place(1, 'Hut'),
]

const open = (options: Record<string, string> = {}, path = createPath) => {
  const setupOptions = Object.entries(options).map(([name, value]) => ({ name, code: name, value }))
  return openModule(ServiceRequest, path, { services: [{ name: 'ServiceRequests', setupOptions }] })
}
/**
 * `exact` compares the whole name, so "House A" does not also match "Navigate House A".
 */
const button = (name: string) => page.getByRole('button', { name, exact: true })
const field = (name: string) => page.getByRole('textbox', { name })
/**
 * Reads the page anew at each call, so `expect.poll` can repeat it until the list has settled.
 */
const getActions = () =>
  page
    .getByRole('button', { name: /^(Select|Navigate) / })
    .elements()
    .map(({ textContent }) => textContent)

// House A is of level 1, Floor 1 of level 2 and East of level 3. Without the option the limit is
// 3, so East can be selected but Floor 1 only opened; with "2" Floor 1 can be selected too. "none"
// parses to NaN, which no level reaches, so places with others inside can only be opened. Hut has
// nothing inside and can be selected in each case.
test.for<[level: string | undefined, actions: string[][]]>([
  [
    undefined,
    [['Navigate House A', 'Select Hut'], ['Navigate Floor 1'], ['Select East', 'Navigate East']],
  ],
  [
    '2',
    [
      ['Navigate House A', 'Select Hut'],
      ['Select Floor 1', 'Navigate Floor 1'],
    ],
  ],
  ['none', [['Navigate House A', 'Select Hut'], ['Navigate Floor 1'], ['Navigate East']]],
])(
  'with places to choose from level %s on, one looks into the others',
  async ([level, actions]) => {
    fakeBackEnd({ [search]: json(places) })
    await open(level ? { allowLocationSelectionFromLevel: level } : {})
    for (const expected of actions) {
      await expect.poll(getActions).toEqual(expected)
      // A click needs exactly one match. Each expected list has a single "Navigate" entry, so this
      // goes one level deeper per round.
      await page.getByRole('button', { name: /^Navigate/ }).click()
    }
  },
)

test('rooms stand in the order of their numbers, and "back" leads out of the building again', async () => {
  fakeBackEnd({ [search]: json(places) })
  await open()
  // East can be selected as well as opened, so its button is named together with the verb.
  for (const name of ['House A', 'Floor 1', 'Navigate East']) await button(name).click()
  await expect.poll(getActions).toEqual(['Select Room 9', 'Select Room 10'])
  await expect.element(page.getByText('House A / Floor 1 / East')).toBeVisible()
  await button('Up one level').click()
  await expect.element(page.getByText('House A / Floor 1', { exact: true })).toBeVisible()
  appHistory.goBack()
  await expect.poll(getActions).toHaveLength(2)
  await button('Close').click()
  await expect.element(button('Hut')).toBeVisible()
  // Room 9 has no 1 in its name and is found through "Floor 1" in its title: the words may stand
  // in any order and anywhere in the title.
  await page.getByRole('searchbox').fill('1 room')
  await expect.poll(getActions).toEqual(['Select Room 9', 'Select Room 10'])
})

test('where a site has too many places, the back end looks for them, and says when it can not', async () => {
  // With no entries at all, the second argument makes every call fail.
  const calls = fakeBackEnd({}, status(500))
  await open({ disableLocationsTree: 'true' })
  // A single letter is too short to be sent, and "room " loses its space before it goes out, so
  // "room" is the first text that the back end sees.
  await page.getByRole('searchbox').fill('r')
  await page.getByRole('searchbox').fill('room ')
  await button('Retry').click()
  fakeBackEnd({ [search]: json(places) })
  await button('Retry').click()
  await expect.poll(getActions).toEqual(['Select Room 9', 'Select Room 10'])
  // The two entries are the search itself and the first retry. The retry that succeeds is recorded
  // by the second `fakeBackEnd`, and calls without a `locationtext` are dropped by the empty
  // array.
  expect(calls.flatMap(({ query }) => query.locationtext ?? [])).toEqual(['room', 'room'])
})

test.for([
  ['false', 'You may want to input it manually.'],
  ['true', 'Your selection did not return any result.'],
] as const)(
  'a place that nobody finds can be typed, unless that is off: %s',
  async ([value, note]) => {
    fakeBackEnd({ [search]: json(places) })
    await open({ disableManualLocation: value })
    await page.getByRole('searchbox').fill('garage')
    await expect.element(page.getByText(note)).toBeVisible()
    // With the option on, `onType` is not passed to the page, and the button goes with it; the
    // note changes accordingly.
    expect(button('Enter location manually').elements()).toHaveLength(value === 'true' ? 0 : 1)
  },
)

const describe = async (title: string) => {
  await field('Summary of the request').fill(title)
  await field('Description').fill('It flickers')
}

test('a request can be for somebody else, who is found by name', async () => {
  // The label of the option is put together from the names and the mail address, while `contactid`
  // is what the request sends as `raisedForId`.
  const tom = {
    contactid: 'tom',
    firstname: 'Tom',
    lastname: 'Okafor',
    emailaddress1: 't@a.example',
  }
  const contacts = 'GET /v2/servicerequest/contacts'
  const calls = fakeBackEnd({ [search]: json(places), [contacts]: json({ data: [tom] }) })
  await open({ enableAffectedPerson: 'true', DisplayCategorizationField: 'true' })
  await button('Hut').click()
  await describe('Lamp')
  await page.getByRole('combobox', { name: 'Request category' }).selectOptions('Cleaning')
  const person = page.getByRole('combobox', { name: 'Person affected' })
  // The search field comes a moment after the options.
  await expect.poll(() => person.element().tagName).toBe('INPUT')
  await person.fill('tom')
  await page.getByRole('option', { name: 'Tom Okafor (t@a.example)' }).click()
  await button('Next').click()
  await expect.element(button('Submit')).toBeVisible()
  const rows = page
    .getByRole('listitem')
    .elements()
    .map(({ textContent }) => textContent)
  // `textContent` puts nothing between the label and the value of a row, hence "LocationHut". Only
  // the first five rows are compared.
  expect(rows.slice(0, 5)).toEqual([
    'LocationHut',
    'Person affected by this requestTom Okafor (t@a.example)',
    'Request categoryCleaning',
    'Summary of the requestLamp',
    'DescriptionIt flickers',
  ])
  // Nothing is given as an answer to the creation, so the page ends in an apology, but the body
  // has been recorded by then.
  await button('Submit').click()
  await expect.element(page.getByText('Sorry')).toBeVisible()
  // One entry means that the empty search text asked for nobody. `pageSize` is a string because it
  // is read back from the address of the call.
  expect(calls.filter(({ name }) => name === contacts).map(({ query }) => query)).toMatchObject([
    { search: 'tom', pageSize: '10' },
  ])
  expect(calls.find(({ name }) => name === create)?.body).toMatchObject({ raisedForId: 'tom' })
})

test('another site takes the place away, and nothing else', async () => {
  fakeBackEnd({ [search]: json(places) })
  const { enterSite } = await open()
  await button('Hut').click()
  await describe('Lamp')
  // The stored draft still names the first site at this point, which is how the form knows that
  // the place is lost.
  enterSite('Camp')
  await expect.element(page.getByRole('heading', { name: 'Select a location' })).toBeVisible()
  expect(page.getByText('Selected Location').query()).toBeNull()
  await expect.element(page.getByText('You have changed location')).toBeVisible()
  await button('Enter location manually').click()
  // Confirming an empty name has to leave the focus in the field, because the keyboard input below
  // goes to whatever has the focus.
  await button('Confirm').click()
  await expect.element(page.getByText('Location name is required')).toBeVisible()
  await userEvent.keyboard('Behind the kitchen{Enter}')
  await expect.element(field('Summary of the request')).toHaveValue('Lamp')
  await expect.element(page.getByText('Behind the kitchen')).toBeVisible()
})

// The preferred place goes along only if the user is still at the site of the request when the
// answer comes. The number is kept in each case, even after a 504.
test.for([
  ['at the site of the request', [], 200, { mobile: '+33 6 11', preferredLocationId: 'Hut' }],
  ['by now at another site', ['Camp'], 200, { mobile: '+33 6 11' }],
  ['who got no answer', ['Camp'], 504, { mobile: '+33 6 11' }],
] as const)('a phone number is kept for somebody %s', async ([, sites, code, expected]) => {
  const held = holdAnswer()
  const calls = fakeBackEnd({ [search]: json(places), [create]: held.answer })
  const { enterSite } = await open()
  await button('Hut').click()
  await field('Your phone number').fill('+33 6 11')
  await describe('Lamp')
  await button('Next').click()
  await button('Submit').click()
  // The site may change only once the request is out; otherwise the place would be lost before it
  // was sent.
  await vi.waitFor(() => expect(calls.map(({ name }) => name)).toContain(create))
  for (const site of sites) enterSite(site)
  held.send(new Response(null, { status: code }))
  const getKept = () => calls.find(({ name }) => name === 'POST /v2/user/context')?.body
  // The body is undefined until the call goes out, hence the poll. `toEqual` also fails on a
  // `preferredLocationId` that should not be there.
  await expect.poll(getKept).toEqual(expected)
})

test('the place of a code is found in whatever letters, and stays when the user goes to another site', async () => {
  const validate = {
    'GET /v2/servicerequest/validateqrcode': json({
      contactId: 'ada',
      site: { id: 'Haldenvoss Campus' },
    }),
  }
  fakeBackEnd(validate)
  // Both the site and the place are written in other letters than their ids, "Haldenvoss Campus"
  // and "Hut".
  const { enterSite } = await open({}, '/service_request/qr/haldenvoss%20campus/HUT')
  await page.getByRole('link', { name: 'Create a service request' }).click()
  await expect.element(button('Retry')).toBeVisible()
  // The new answers replace the old ones as a whole, so `validate` has to be given again beside
  // the places.
  const calls = fakeBackEnd({ ...validate, [search]: json(places) })
  await button('Retry').click()
  await describe('Lamp')
  enterSite('Camp')
  // Waits until the app has asked for something at the new site, so that the steps below really
  // happen after the change.
  await expect.poll(() => calls.at(-1)?.query.siteId).toBe('Camp')
  await button('Next').click()
  await button('Submit').click()
  await expect.element(page.getByText('Sorry')).toBeVisible()
  const sent = calls.find(({ name }) => name === create)
  // The ids are sent as the back end spells them, not as the address did, and the site is that of
  // the code, not Camp.
  expect(sent?.body).toMatchObject({ siteId: 'Haldenvoss Campus', locationId: 'Hut' })
})

/**
 * Ends on the last page, just before "Submit", so that a test can still change the answers of the
 * back end.
 */
const writeLamp = async () => {
  await button('Hut').click()
  await describe('Lamp')
  await button('Next').click()
}
const list = 'GET /v2/servicerequest/list'
/**
 * All requests have the title of the one that the tests write, so only the id tells a new one from
 * an old one.
 */
const listed = (...ids: string[]) =>
  json({ serviceRequests: ids.map(id => ({ id, displayTitle: 'Lamp' })) })

test('a request that is on its way goes out once, and does not come back whatever one does meanwhile', async () => {
  const held = holdAnswer()
  const calls = fakeBackEnd({ [search]: json(places), [create]: held.answer })
  await open({ DisplayCategorizationField: 'true' })
  await button('Hut').click()
  await describe('Lamp')
  await page.getByRole('combobox').selectOptions('Cleaning')
  await button('Next').click()
  await button('Submit').click()
  // The disabled box shows that the request is being sent, which has to be so before the user goes
  // back.
  await expect.element(page.getByRole('checkbox')).toBeDisabled()
  appHistory.goBack()
  await expect.poll(() => appHistory.location.pathname).toBe(`${createPath}/describe`)
  // The address is that of the form, but while the request is out, there must be no fields to
  // change or send a second time.
  expect(field('Description').query()).toBeNull()

  held.send(new Response(null, { status: 200 }))
  await expect.element(page.getByText('Thank You')).toBeVisible()
  const sent = calls.filter(({ name }) => name === create)
  // Comparing the whole list also proves that there was only one call. The category goes out
  // twice: as `requestTypeId` and as the first line of the description.
  expect(sent.map(({ body }) => body)).toEqual([
    {
      siteId: 'Haldenvoss Campus',
      locationId: 'Hut',
      title: 'Lamp',
      description: 'Request category: Cleaning\nIt flickers',
      templateId: '',
      raisedForId: '',
      roomText: '',
      images: [],
      requestTypeId: 'Cleaning',
    },
  ])
  await button('Create another request').click()
  await button('Hut').click()
  await expect.element(field('Summary of the request')).toHaveValue('')
})

test('no request leaves without a photo that is still being read', async () => {
  fakeBackEnd({ [search]: json(places) })
  await open()
  await button('Hut').click()
  await describe('Lamp')
  // For one call the reader does nothing, so its load event never comes and the photo stays
  // unread.
  vi.spyOn(FileReader.prototype, 'readAsDataURL').mockReturnValueOnce()
  chooseForTest(new File(['lamp'], 'lamp.png'))
  await expect.element(button('Next')).toBeDisabled()
  // The disabled button is only one way on. The Enter key and the address of the next page have to
  // be barred as well.
  await userEvent.type(field('Summary of the request'), '{Enter}')
  appHistory.push(`${createPath}/confirm`)
  await expect.poll(() => appHistory.location.pathname).toBe(`${createPath}/describe`)
  // Without the unread photo nothing is left to wait for, and the same draft can go on.
  await button('Delete').click()
  await button('Next').click()
  await expect.element(button('Submit')).toBeVisible()
})

test.for<[what: string, after: string[], heading: string]>([
  ['has it', ['new', 'old'], 'Thank You'],
  ['has only an older one of its name', ['old'], 'sorry'],
])(
  'without an answer, the list tells what became of a request: it %s',
  async ([, after, title]) => {
    const before = { [search]: json(places), [list]: listed('old') }
    // The list has to hold "old" before the request is sent, because only a comparison with that
    // state shows whether an entry is new.
    fakeBackEnd(before)
    await open()
    await expect.element(button('Hut')).toBeVisible()
    // The position of the first step in the history, by which the test can tell later that "back"
    // has passed over the whole request.
    const first = window.navigation.currentEntry?.index ?? 0
    await writeLamp()
    // The creation fails with a 500, which does not tell whether the request was stored, so the
    // list is asked. "new" beside "old" counts as arrived; "old" alone does not, although its
    // title is the same.
    const calls = fakeBackEnd({ ...before, [create]: status(500), [list]: listed(...after) })
    await button('Submit').click()
    await expect.element(page.getByRole('heading', { name: title })).toBeVisible()
    if (title === 'Thank You') return

    await expect.element(page.getByText('your request may have arrived')).toBeVisible()
    appHistory.goBack()
    await expect.poll(() => window.navigation.currentEntry?.index).toBeLessThanOrEqual(first)
    await expect.element(page.getByText('your request may have arrived')).toBeVisible()
    // Whoever comes back finds no form that looks as if nothing had been sent.
    appHistory.push('/service_request/tutorials')
    appHistory.push(createPath)
    await button('Retry').click()
    await button('Submit').click()
    // `calls` dates from before the first "Submit", so it holds both attempts.
    await expect.poll(() => calls.filter(({ name }) => name === create).length).toBe(2)
  },
)

test('after a request, "back" passes over its steps', async () => {
  fakeBackEnd({ [search]: json(places), [create]: status(200) })
  // Gives "back" a page to land on that is not a part of the request.
  appHistory.push('/service_request/tutorials')
  await open()
  for (const name of ['House A', 'Floor 1', 'Select East']) await button(name).click()
  await describe('Lamp')
  await button('Next').click()
  await button('Submit').click()
  await expect.element(page.getByText('Thank You')).toBeVisible()
  // The steps leave the history some time after the page has changed, hence the poll. The
  // thank-you page is looked for again afterwards, since tidying the history must not take it
  // away.
  await expect.poll(() => getHistoryEntry().before[0]).toBe('/service_request/tutorials')
  await expect.element(page.getByText('Thank You')).toBeVisible()
})

test('who has left is told when a request did not get through, and finds it as it was', async () => {
  const held = holdAnswer()
  fakeBackEnd({ [search]: json(places), [create]: held.answer })
  await open()
  await button('Hut').click()
  await describe('Lamp')
  await button('Next').click()
  await button('Submit').click()
  appHistory.push('/service_request/tutorials')
  held.send(new Response(null, { status: 400 }))
  // Once the action has ended, anything that it might do to the address has happened, so the check
  // below can not pass merely by being early.
  await vi.waitFor(() => expect(runningCalls.of(submitRequest)).toEqual([]))
  expect(appHistory.location.pathname).toBe('/service_request/tutorials')
  appHistory.push(`${createPath}/confirm`)
  // A 400 is a clear refusal, so the request can be sent again at once, without a look at the
  // list.
  await expect.element(button('Submit')).toBeEnabled()
})

/**
 * The container for the messages stands beside the module, not inside a step, so a message stays
 * when the page changes.
 */
const WithToasts = () => (
  <>
    <ToastContainer />
    <ServiceRequest />
  </>
)
const openWithToasts = () =>
  openModule(WithToasts, createPath, { services: [{ name: 'ServiceRequests' }] })

test('a phone number that is not kept is told of, wherever its request has led', async () => {
  // The request itself succeeds and only the call that keeps the number fails, so the thank-you
  // page and the message have to appear together.
  fakeBackEnd({
    [search]: json(places),
    [create]: status(200),
    'POST /v2/user/context': status(400),
  })
  await openWithToasts()
  await button('Hut').click()
  await field('Your phone number').fill('+33 6 11')
  await describe('Lamp')
  await button('Next').click()
  await button('Submit').click()
  await expect.element(page.getByText('Thank You')).toBeVisible()
  await expect.element(page.getByText(/^Phone number: .* your change was not saved/)).toBeVisible()
})

test('files that are too large are told of on whichever page somebody is', async () => {
  const held = holdAnswer()
  fakeBackEnd({ [search]: json(places), [create]: held.answer })
  await openWithToasts()
  await writeLamp()
  await button('Submit').click()
  appHistory.goBack()
  await expect.poll(() => appHistory.location.pathname).toBe(`${createPath}/describe`)
  // The answer comes while the user is on another step than the one that sent the request.
  held.send(new Response(null, { status: 413 }))
  await expect.element(page.getByText('Your files are too large')).toBeVisible()
})

// Without a draft the later steps have nothing to show and lead to the first one. A request that
// began with a code leads to the page of that code, with the same two parts of the address.
test.for([
  [`${createPath}/describe`, `${createPath}/locate`],
  [`${createPath}/confirm`, `${createPath}/locate`],
  [`${createPath}/failed`, `${createPath}/locate`],
  ['/service_request/qrcreate/10/20/describe', '/service_request/qr/10/20'],
])('%s leads to %s as long as there is nothing to show', async ([path, expected]) => {
  // Calls other than the search never get an answer, so the redirect must not wait for one.
  fakeBackEnd({ [search]: json(places) }, () => new Promise(() => {}))
  await open({}, path)
  await expect.poll(() => appHistory.location.pathname).toBe(expected)
})

test.for([
  ['the list has it', listed('new', 'old'), 'Thank You'],
  ['the list is of no use', json({}), 'Summary'],
] as const)(
  'a request that got no answer waits for a better line: then %s',
  async ([, answer, title]) => {
    // This is how `fetch` fails when there is no connection: it rejects with a `TypeError` and
    // gives no response at all.
    const cut = () => Promise.reject(new TypeError('Failed to fetch'))
    const answers = { [search]: json(places), [list]: listed('old') }
    fakeBackEnd(answers)
    await open()
    await writeLamp()
    // The creation and the list both fail, so there is no way yet to learn what became of the
    // request.
    const calls = fakeBackEnd({ ...answers, [create]: cut, [list]: cut })
    await button('Submit').click()
    const { length: before } = calls
    await button('Retry').click()
    // First a further call has to go out, then none may be running. Without the first wait, the
    // second could pass before the retry has begun.
    await vi.waitFor(() => expect(calls.length).toBeGreaterThan(before))
    await vi.waitFor(() => expect(runningCalls.areAny()).toBe(false))
    await expect.element(page.getByText('your request may have arrived')).toBeVisible()

    // With "new" in the list the request has arrived. An answer without `serviceRequests` settles
    // nothing, so the user gets back to the summary and can send again.
    fakeBackEnd({ ...answers, [list]: answer })
    await button('Retry').click()
    await expect.element(page.getByRole('heading', { name: title })).toBeVisible()
  },
)

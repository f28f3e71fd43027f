/*
 * Runs the whole module in a browser page against a fake back end and checks what its user sees,
 * where the address leads and which calls went out. A test sets the answers first and then opens
 * an address, because opening already reads data. Calling fakeBackEnd again in the middle of a
 * test changes the answers from then on, which is how a failure turns into a success. Held answers
 * and runningCalls fix the order in which things arrive. The store is shared by the page and the
 * test, so a test can also dispatch to it directly.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { chooseForTest } from '@/components/molecules/Attachments/chooseForTest'
import { fakeBackEnd, holdAnswer, json, type SentCall, status } from '@/helpers/fetch/fakeBackEnd'
import { runningCalls } from '@/helpers/fetch/runningCalls'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import { comment } from '../actions/comment'
import { feedback } from '../actions/feedback'
import { getAllServiceRequests } from '../actions/getAllServiceRequests'
import ServiceRequest from './ServiceRequest'

const getAll = 'GET /v2/servicerequest/list'
const getOne = 'GET /v2/servicerequest'
const sendComment = 'POST /v2/servicerequest/update'
const sendFeedback = 'POST /v2/feedback'

/**
 * The title holds an escaped "&amp;", which the pages are expected to show as "&".
 */
const lamp = {
  id: 'lamp',
  referenceNumber: 'SR-1',
  displayTitle: 'Lamp &amp; switch',
  currentStatus: 'In Progress',
  createdOn: '2027-01-04T12:00:00Z',
}
/**
 * One request for each kind of state: open, closed in capitals, one whose state gets no word in
 * the list, and one with neither state nor date.
 */
const requests = [
  lamp,
  { ...lamp, id: 'chair', displayTitle: 'Wobbly chair', currentStatus: 'COMPLETED' },
  { ...lamp, id: 'door', displayTitle: 'Loud door', currentStatus: 'Sent' },
  { ...lamp, id: 'tap', displayTitle: 'Tap', currentStatus: null, createdOn: null },
]
const details = {
  ...lamp,
  status: 'In Progress',
  modifiedOn: '0001-01-01T00:00:00',
  description: 'It flickers &lt;b&gt;all day&lt;/b&gt;',
  messages: [
    { description: 'Which one?', createdBy: 'Redavo Desk', createdOn: '2027-01-04T13:00:00Z' },
  ],
}
/**
 * The description names the id that was asked for, so a test can tell whose answer is on the page.
 * An unknown id gets the lamp's title and state.
 */
const answerOne = ({ query }: SentCall) => {
  const { currentStatus, displayTitle } = requests.find(({ id }) => id === query.id) ?? lamp
  const description = `About ${query.id}`
  return Response.json({
    serviceRequest: { ...details, displayTitle, status: currentStatus, description },
  })
}
const answers = { [getAll]: json({ serviceRequests: requests }), [getOne]: answerOne }

const heading = (name: string) => page.getByRole('heading', { name })
const button = (name: string) => page.getByRole('button', { name })
/**
 * The date and the link text give way to a blank, so the expected texts don't depend on how the
 * time is written. "Tap" has no date and thus no blank: its tile reads "TapPending".
 */
const tiles = () =>
  page
    .getByRole('listitem')
    .elements()
    .map(({ textContent }) => textContent?.replace(/\w{3}, 01.*[AP]M|See more/g, ' ').trim())

/**
 * The introduction stands before the list, so it has to be confirmed first.
 */
const openList = async () => {
  await openModule(ServiceRequest, '/service_request')
  await button('Ok').click()
}

test('the introduction comes once, and "back" does not lead to it again', async () => {
  fakeBackEnd(answers)
  // Gives "back" a page to land on. If the introduction were still in the history, the last check
  // would find its address instead.
  appHistory.push('/home')
  await openModule(ServiceRequest, '/service_request')
  await expect.element(heading('This is your workplace support hub')).toBeVisible()
  await button('Ok').click()
  await expect.element(heading('Wobbly chair')).toBeVisible()
  expect(appHistory.location.pathname).toBe('/service_request')
  appHistory.goBack()
  await expect.poll(() => appHistory.location.pathname).toBe('/home')
})

// The second address starts with a slash like a path, but a browser reads "//" as the start of
// another host. Both foreign addresses have to end at the list.
test.for([
  ['https://elsewhere.example', '/service_request'],
  ['//elsewhere.example', '/service_request'],
  ['/service_request/lamp/details', '/service_request/lamp/details'],
])('the introduction that is to lead to %s leads to %s', async ([redirectTo, path]) => {
  fakeBackEnd(answers)
  await openModule(ServiceRequest, `/service_request/tutorials?redirectTo=${redirectTo}`)
  await button('Ok').click()
  expect(appHistory.location.pathname).toBe(path)
})

test('requests are found by their state and their words, also after a visit to one', async () => {
  fakeBackEnd(answers)
  await openList()
  await expect.element(heading('Tap')).toBeVisible()
  expect(tiles()).toEqual(['Lamp & switch Open', 'Wobbly chair Closed', 'Loud door', 'TapPending'])
  // "Loud door" and "Tap" turn up under none of the three filters, although the tile of "Tap"
  // contains the word "Pending".
  for (const [name, found] of [
    ['Pending', []],
    ['Closed', ['Wobbly chair Closed']],
    ['Open', ['Lamp & switch Open']],
  ] as const) {
    await button(name).click()
    await expect.poll(tiles).toEqual(found)
  }
  await button('All').click()
  // Capitals in the search find a title written in small letters.
  await page.getByRole('searchbox').fill('WOBBLY')
  await expect.poll(tiles).toEqual(['Wobbly chair Closed'])
  await button('Closed').click()
  await page.getByRole('link', { name: 'See more' }).click()
  await expect.element(page.getByText('About chair')).toBeVisible()
  appHistory.goBack()
  await expect.element(page.getByRole('searchbox')).toHaveValue('WOBBLY')
  // With the words gone, a list of all four would mean that the filter was lost during the visit.
  // Only the closed one remains, so both the words and the filter were kept.
  await page.getByRole('searchbox').fill('')
  await expect.poll(tiles).toEqual(['Wobbly chair Closed'])
})

test('before the list was read, nobody is told that it is empty', async () => {
  // The second argument answers the calls that have no entry of their own, here all of them.
  fakeBackEnd({}, status(500))
  await openList()
  await expect.element(button('Retry')).toBeVisible()
  expect(page.getByText('Make your first service request').query()).toBeNull()
  fakeBackEnd({ [getAll]: json({ serviceRequests: [] }) })
  await button('Retry').click()
  await expect.element(page.getByText('Make your first service request')).toBeVisible()
})

test('an address shows its own request, whatever comes late, and reads it anew with the list', async () => {
  let answerLamp = () => {}
  const late = new Promise<void>(resolve => {
    answerLamp = resolve
  })
  // The lamp's answer waits until the test releases it, while the chair's comes at once. So the
  // answer to the first address arrives after that to the second.
  const calls = fakeBackEnd({
    ...answers,
    [getOne]: async call => {
      if (call.query.id === 'lamp') await late
      return answerOne(call)
    },
  })
  // Gives the ids asked for, in order; an empty array makes flatMap drop the calls to other
  // addresses.
  const getAsked = () => calls.flatMap(({ name, query }) => (name === getOne ? query.id : []))
  await openModule(ServiceRequest, '/service_request/lamp/details')
  await expect.poll(getAsked).toEqual(['lamp'])
  expect(calls.find(({ name }) => name === getOne)?.query).not.toHaveProperty('emailId')
  appHistory.push('/service_request/chair/details')
  await expect.element(page.getByText('About chair')).toBeVisible()
  answerLamp()
  await store.dispatch(getAllServiceRequests())
  // The second "chair" comes from reading the list again. The lamp is not asked for anew, as its
  // page is no longer open.
  await expect.poll(getAsked).toEqual(['lamp', 'chair', 'chair'])
  await expect.element(page.getByText('About chair')).toBeVisible()
  expect(page.getByText('About lamp').query()).toBeNull()
})

test.for([
  ['the conversation', json({ serviceRequest: details }), 'Which one?'],
  ['the word that it could not be read', status(500), 'Something went wrong'],
] as const)(
  'on a phone, nothing pushes away a request’s facts: they come with %s',
  async ([, answer, text]) => {
    // Holds back the request's own answer, so the page can be seen with only what the list knows.
    const late = holdAnswer()
    fakeBackEnd({ ...answers, [getOne]: late.answer })
    await openList()
    await page.getByRole('link', { name: 'Lamp & switch' }).click()
    await expect.element(heading('Conversation')).toBeVisible()
    // The facts must not show yet, or they would be pushed away when the conversation or the error
    // appears above them.
    expect(page.getByText('Reference').query()).toBeNull()
    late.send(await answer())
    await expect.element(page.getByText(text)).toBeVisible()
    await expect.element(page.getByText('SR-1')).toBeVisible()
  },
)

test('a request that cannot be read can be asked for again', async () => {
  fakeBackEnd({}, status(500))
  await openModule(ServiceRequest, '/service_request/lamp/details')
  await expect.element(button('Retry')).toBeVisible()
  fakeBackEnd(answers)
  await button('Retry').click()
  await expect.element(page.getByText('Which one?')).toBeVisible()
})

test('one that was sent a moment ago is there until the back end lists it, then leads to the list', async () => {
  const calls = fakeBackEnd(answers)
  await openList()
  // Waits for the calls made on opening. A list that came in after the dispatch below could
  // otherwise replace the request that was just added.
  await expect.poll(runningCalls.areAny).toBe(false)
  const id = 'LOCAL-1'
  const createdOn = new Date().toISOString()
  const payload = { ...lamp, id, createdOn, currentStatus: 'local', modifiedOn: '', messages: [] }
  const images = [{ fileName: 'lamp.png', content: btoa('lamp') }]
  // Puts the request into the store as if it had just been sent, with its pictures beside it.
  store.dispatch({ type: 'CREATE_POSTED', payload, images })
  appHistory.push(`/service_request/${id}/details`)
  await expect.element(page.getByRole('img', { name: 'lamp.png' })).toBeInTheDocument()
  expect(button('Update Us').query()).toBeNull()
  // The back end doesn't know this id, so the page must not ask for it.
  expect(calls.filter(({ name }) => name === getOne)).toEqual([])

  // The listed request has another id but the same title and time of creation. The one under the
  // local id then gives way to it, and the open address leads to the list.
  const serviceRequests = [{ ...lamp, createdOn }]
  fakeBackEnd({ ...answers, [getAll]: json({ serviceRequests }) })
  await store.dispatch(getAllServiceRequests())
  await expect.element(heading('Lamp & switch')).toBeVisible()
  expect(appHistory.location.pathname).toBe('/service_request')
})

test('a comment goes out with its files; one that fails says so and loses nothing', async () => {
  fakeBackEnd(answers)
  await openModule(ServiceRequest, '/service_request/lamp/comment')
  await button('Submit').click()
  const alert = page.getByRole('alertdialog')
  await expect.element(alert.getByText('Comment is a required field.')).toBeVisible()
  await button('Ok').click()
  const text = page.getByRole('textbox')
  await expect.element(text).toBeInvalid()
  await text.fill('The left one')
  const choosePhoto = () => chooseForTest(new File(['lamp'], 'lamp.png', { type: 'image/png' }))
  // Swallows the first read only, so the first photo stays unread and keeps the button disabled.
  // After it is deleted, the same photo is read as usual.
  vi.spyOn(FileReader.prototype, 'readAsDataURL').mockReturnValueOnce()
  choosePhoto()
  await expect.element(button('Submit')).toBeDisabled()
  await button('Delete').click()
  choosePhoto()
  await expect.element(page.getByRole('img', { name: 'lamp.png' })).toBeVisible()
  for (const [code, message] of [
    [400, 'Something went wrong'],
    [413, 'Your files are too large'],
  ] as const) {
    // Two refusals in a row with the same text and photo: nothing has to be entered again between
    // them.
    fakeBackEnd({ ...answers, [sendComment]: status(code) })
    await button('Submit').click()
    await expect.element(page.getByRole('alert')).toHaveTextContent(message)
  }
  // Reading the list anew must not empty the form either.
  await store.dispatch(getAllServiceRequests())
  await expect.element(text).toHaveValue('The left one')

  const comment = { description: 'The left one', createdBy: 'Ada', createdOn: lamp.createdOn }
  // From here on the conversation contains the comment, so the page of details can show it after
  // sending.
  const calls = fakeBackEnd({
    ...answers,
    [sendComment]: status(200),
    [getOne]: json({ serviceRequest: { ...details, messages: [...details.messages, comment] } }),
  })
  await button('Submit').click()
  // The form has the text as well, as long as it is there.
  await expect.poll(() => appHistory.location.pathname).toBe('/service_request/lamp/details')
  await expect.element(page.getByText('The left one')).toBeVisible()
  expect(calls.find(({ name }) => name === sendComment)?.body).toEqual({
    serviceRequestId: 'lamp',
    comments: 'The left one',
    images: [{ fileName: 'lamp.png', content: btoa('lamp') }],
  })
})

test.for([
  ['a new one is there', 2, '/service_request/lamp/details'],
  ['only an equal one from before', 1, '/service_request/lamp/comment'],
] as const)(
  'without an answer, the conversation tells whether a comment has arrived: %s',
  async ([, count, path]) => {
    const comment = { description: 'Any news?', createdBy: 'Ada', createdOn: lamp.createdOn }
    // Builds a conversation of equal comments, so only their number can tell whether one has been
    // added.
    const withComments = (count: number) => ({
      ...answers,
      [getOne]: json({ serviceRequest: { ...details, messages: Array(count).fill(comment) } }),
    })
    fakeBackEnd(withComments(1))
    await openModule(ServiceRequest, '/service_request/lamp/details')
    await expect.element(page.getByText('Any news?')).toBeVisible()
    await button('Update Us').click()
    await page.getByRole('textbox').fill('Any news?')
    // Sending fails with 500, yet the conversation may have grown. From one to two means that the
    // comment arrived, and the details open; still one means that nobody knows, and the form
    // stays.
    const calls = fakeBackEnd({ ...withComments(count), [sendComment]: status(500) })
    await button('Submit').click()
    if (count === 1) await expect.element(page.getByText('may have arrived')).toBeVisible()
    else await expect.poll(() => page.getByText('Any news?').elements().length).toBe(2)
    expect(appHistory.location.pathname).toBe(path)
    // The comment went out once in both cases: looking it up did not send it again.
    expect(calls.filter(({ name }) => name === sendComment)).toHaveLength(1)
  },
)

test('a comment that got no answer does not go out again while the line still breaks', async () => {
  fakeBackEnd(answers)
  await openModule(ServiceRequest, '/service_request/lamp/comment')
  await page.getByRole('textbox').fill('Any news?')
  // Fails the way fetch does when the line breaks: the promise is rejected and there is no status
  // to go by.
  const cut = () => Promise.reject(new TypeError('Failed to fetch'))
  const calls = fakeBackEnd({ ...answers, [sendComment]: cut, [getOne]: cut })
  await button('Submit').click()
  await expect.element(page.getByText('may have arrived')).toBeVisible()
  // Marks where the second attempt begins. That attempt reads the request first, and as this fails
  // too, the comment stays where it is.
  const { length: before } = calls
  await button('Submit').click()
  await expect.poll(() => calls.slice(before).map(({ name }) => name)).toEqual([getOne])
  await expect.poll(runningCalls.areAny).toBe(false)
  await expect.element(page.getByText('may have arrived')).toBeVisible()
  expect(calls.filter(({ name }) => name === sendComment)).toHaveLength(1)

  // It arrives late. Whoever wants to write another one can do so.
  fakeBackEnd(answers)
  appHistory.push('/service_request/lamp/details')
  await expect.element(page.getByText('Which one?')).toBeVisible()
  await expect.poll(runningCalls.areAny).toBe(false)
  const message = { description: 'Any news?', createdBy: 'Ada', createdOn: lamp.createdOn }
  // The conversation now holds the very text that was waiting. It counts as arrived, so the form
  // opens empty instead of offering it again.
  fakeBackEnd({ [getOne]: json({ serviceRequest: { ...details, messages: [message] } }) })
  await button('Update Us').click()
  await expect.element(page.getByRole('textbox')).toHaveValue('')
})

test('who has rated a request can not do so again from its address', async () => {
  const rated = [{ ...lamp, currentStatus: 'Completed', isFeedbackSubmitted: true }]
  // Holds the list back while the request itself can be read. The page has to keep loading, as
  // only the list says that the request was rated.
  const held = holdAnswer()
  const calls = fakeBackEnd({ ...answers, [getAll]: held.answer })
  await openModule(ServiceRequest, '/service_request/lamp/feedback')
  await expect.poll(() => calls.some(({ name }) => name === getOne)).toBe(true)
  await expect.element(page.getByText('Loading...')).toBeVisible()
  held.send(Response.json({ serviceRequests: rated }))
  await expect.element(heading('Thank You')).toBeVisible()
})

test('only who is not fully satisfied is asked more, and what is hidden again is not sent', async () => {
  fakeBackEnd(answers)
  const { enterSite } = await openModule(ServiceRequest, '/service_request/chair/feedback')
  const rate = (question: RegExp, stars: number) =>
    page
      .getByRole('group', { name: question })
      .getByRole('radio', { name: `${stars}` })
      .click()
  const questions = page.getByRole('group')
  await rate(/^Overall/, 3)
  // Three stars bring up three more questions beside the first.
  await expect.poll(() => questions.elements().length).toBe(4)
  await rate(/efficiency/, 2)
  await button('Submit').click()
  // The answers have no entry for feedback, so sending it fails and leads to the failure page.
  await expect.poll(() => appHistory.location.pathname).toBe('/failed')

  appHistory.goBack()
  const efficiency = page.getByRole('group', { name: /efficiency/ })
  // The ratings outlive the visit to the failure page.
  await expect.element(efficiency.getByRole('radio', { name: '2' })).toBeChecked()
  const calls = fakeBackEnd({ ...answers, [sendFeedback]: status(202) })
  // Names the site where the rating began. The test enters another one before it sends, and the
  // feedback still has to go to the first.
  const site = { siteId: 'Haldenvoss Campus', serviceRequestId: 'chair' }
  enterSite('Camp')
  // Five stars hide the other questions again. The two stars for efficiency are still in the
  // draft, but the body below must not contain them.
  await rate(/^Overall/, 5)
  await expect.poll(() => questions.elements().length).toBe(1)
  await button('Submit').click()
  await expect.element(heading('Thank You')).toBeVisible()
  expect(calls.find(({ name }) => name === sendFeedback)?.body).toEqual({
    ...site,
    title: 'Feedback about SR #SR-1',
    generalSentiment: { id: '224960000', name: 'Excellent' },
    feedbackType: { id: '224960002', name: 'Feedback type' },
    feedbackDate: expect.any(String),
  })
})

test.for([
  { path: 'lamp/comment', call: sendComment, answer: 200 },
  { path: 'lamp/comment', call: sendComment, answer: 500 },
  { path: 'chair/feedback', call: sendFeedback, answer: 202 },
  { path: 'chair/feedback', call: sendFeedback, answer: 500 },
])('an answer of $answer to $path leads nobody away who has gone on', async site => {
  const { path, call, answer } = site
  const held = holdAnswer()
  fakeBackEnd({ ...answers, [call]: held.answer })
  await openModule(ServiceRequest, `/service_request/${path}`)
  if (call === sendComment) await page.getByRole('textbox').fill('The left one')
  else await page.getByRole('radio', { name: '5' }).click()
  // Asks for both actions, as each case sends only one of them.
  const isSending = () => [comment, feedback].some(send => runningCalls.of(send).length > 0)
  await button('Submit').click()
  // Leaves only when the call is under way, and checks the address only after it has ended.
  // Otherwise the test could pass before the answer had a chance to move anybody.
  await expect.poll(isSending).toBe(true)
  appHistory.push('/service_request/tutorials')
  held.send(new Response(null, { status: answer }))
  await expect.poll(isSending).toBe(false)
  await expect.element(heading('This is your workplace support hub')).toBeVisible()
  expect(appHistory.location.pathname).toBe('/service_request/tutorials')
})

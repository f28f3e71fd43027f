/*
 * Runs the whole module in a browser against a fake back end, from what is typed or clicked to the
 * body that is posted. The first tests cover the plain form and the page with categories, the last
 * three the sentence, which is switched on by the app name in the shared settings. Where timing
 * matters, an answer is held back and sent by hand.
 */
import { ToastContainer } from 'react-toastify'
import { beforeEach, expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { Route } from 'wouter'
import { openModule } from '@/components/gallery/openModule'
import { AppCache } from '@/helpers/cache/AppCache'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { appHistory } from '@/helpers/navigation/appHistory'
import { defaultSettings } from '@/helpers/settings/defaultSettings'
import { settings } from '@/helpers/settings/settings'
import Feedback from './Feedback'

const post = 'POST /v2/feedback'
const button = (name: string) => page.getByRole('button', { name, exact: true })
/**
 * The text found is just the first piece of the sentence, so its parent is taken to read the
 * whole. Being a function, it looks the element up anew on each call.
 */
const sentence = () => page.getByText('I would like to provide a').element().parentElement

/**
 * For the test in which the message comes up after the form has been left, when a toast has to
 * carry it.
 */
const FeedbackAndToasts = () => (
  <>
    <Feedback />
    <ToastContainer />
  </>
)

// Tests for the sentence change the app name on an object that all tests share; without this the
// next one would start with the wrong flow.
beforeEach(() => {
  settings.APP_NAME = defaultSettings.APP_NAME
})

test('only a site with service requests offers them, until the first choice', async () => {
  provideModules({
    ...moduleTables,
    moduleConfigMap: new Map([
      [
        './ServiceRequest/config',
        { moduleId: 'ServiceRequest', cacheVersion: '0', modulePath: '/', pagePaths: {} },
      ],
    ]),
    moduleApiMap: new Map([['./ServiceRequest/api', { getRequestCreationPath: () => '/ask' }]]),
  })
  // Sets the module up as available. What the two halves below differ in is the services of the
  // site that is opened.
  await moduleManager.setupFromServices([{ name: 'ServiceRequests' }])
  const { unmount } = await openModule(Feedback, '/feedback', { services: [{ name: 'Feedback' }] })
  await expect.element(button('Complaint 😕')).toBeVisible()
  // Checked after the categories page is visible, since a button is also absent while nothing has
  // been rendered.
  expect(button('Log a request').query()).toBeNull()
  // The first page has to go, or the buttons looked for below could be found twice.
  await unmount()

  await openModule(Feedback, '/feedback', { services: [{ name: 'ServiceRequests' }] })
  await expect.element(button('Log a request')).toBeVisible()
  await button('Complaint 😕').click()
  await expect.element(button('Log a request')).not.toBeInTheDocument()
})

test('a message goes out for the site, once it is whole', async () => {
  const calls = fakeBackEnd({ [post]: status(200) })
  await openModule(Feedback, '/feedback/form')
  await page.getByLabelText('Subject').fill('Thanks')
  // A single space, which must count as an empty comment.
  await page.getByLabelText('Comment').fill(' ')
  await button('Submit').click()
  await expect
    .element(page.getByRole('alertdialog'))
    .toHaveAccessibleDescription('Comment is a required field.')
  await button('Ok').click()
  // `type` adds to what is there while `fill` would replace it, so the space from before stays and
  // the comment sent is " For the soup.".
  await userEvent.type(page.getByLabelText('Comment'), 'For the soup.')
  await button('Submit').click()
  await expect.element(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  // Comparing the whole list also proves that the first, incomplete attempt sent nothing. The type
  // and the date were not entered; they are filled in on the way.
  expect(calls.map(({ body }) => body)).toEqual([
    {
      siteId: 'Haldenvoss Campus',
      title: 'Thanks',
      comment: ' For the soup.',
      feedbackType: { id: '224960002', name: 'Feedback type' },
      feedbackDate: expect.any(String),
    },
  ])
})

// The plain form keeps the site at which writing began, even if another one is entered before
// sending. The page with categories behaves differently, as the next test shows.
test('a message goes to the site for which it was begun', async () => {
  const calls = fakeBackEnd({ [post]: status(202) })
  const { enterSite } = await openModule(Feedback, '/feedback/form')
  await page.getByLabelText('Subject').fill('Thanks')
  enterSite('Camp')
  await page.getByLabelText('Comment').fill('For the soup.')
  await button('Submit').click()
  await expect.element(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  // The comment was written after entering Camp, yet the message belongs to the earlier site.
  expect(calls[0]?.body).toMatchObject({ siteId: 'Haldenvoss Campus' })
})

test('who goes to another site learns it before their words go there', async () => {
  const calls = fakeBackEnd({ [post]: status(202) })
  const { enterSite } = await openModule(Feedback, '/feedback')
  // A locator is looked up again at each use, so it also finds the category on the page as shown
  // for the new site.
  const category = button('default category example 1')
  await button('Complaint 😕').click()
  await category.click()
  await page.getByLabelText('Subject').fill('Soup')
  await page.getByLabelText('Comment').fill('Cold.')
  enterSite('Camp')
  await expect.element(page.getByText('You are now at Camp')).toBeVisible()
  // The category is dropped with the change of site, and without one there is no submit button.
  // Subject and comment are kept.
  await expect.element(button('Submit')).not.toBeInTheDocument()
  // Choosing a category again binds the draft to Camp, which takes the notice away and lets the
  // message go there.
  await category.click()
  await expect.element(page.getByText('You are now at Camp')).not.toBeInTheDocument()
  await button('Submit').click()
  await expect.element(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  expect(calls[0]?.body).toMatchObject({ siteId: 'Camp', comment: 'Cold.' })
})

test('who has left the form learns that it was not sent, and finds it as it was', async () => {
  const held = holdAnswer()
  fakeBackEnd({ [post]: held.answer })
  await openModule(FeedbackAndToasts, '/feedback/form')
  await page.getByLabelText('Subject').fill('Thanks')
  await page.getByLabelText('Comment').fill('For the soup.')
  await button('Submit').click()
  // Leaves while the request is still open, so that the failure arrives with no form on screen to
  // show it.
  appHistory.push('/feedback')
  await expect.element(button('Complaint 😕')).toBeVisible()
  held.send(new Response(null, { status: 400 }))
  await expect.element(page.getByText('your feedback was not submitted')).toBeVisible()
  appHistory.push('/feedback/form')
  // A failed message must not clear the draft.
  await expect.element(page.getByLabelText('Comment')).toHaveValue('For the soup.')
})

test('what is written while a message is on its way is there for the next one', async () => {
  const held = holdAnswer()
  fakeBackEnd({ [post]: held.answer })
  await openModule(Feedback, '/feedback/form')
  await page.getByLabelText('Subject').fill('Thanks')
  await page.getByLabelText('Comment').fill('For the soup.')
  await button('Submit').click()
  // Changes the draft between sending and the answer. Success may clear what was sent, but not
  // words that came later.
  await page.getByLabelText('Comment').fill('And for the cake.')
  held.send(new Response(null, { status: 202 }))
  await expect.element(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  appHistory.push('/feedback/form')
  await expect.element(page.getByLabelText('Comment')).toHaveValue('And for the cake.')
})

test('who sends without a network learns that it is missing, and sends it later', async () => {
  // The back end would accept the message, so the failure comes from `onLine` alone.
  fakeBackEnd({ [post]: status(202) })
  await openModule(Feedback, '/feedback/form')
  await page.getByLabelText('Subject').fill('Thanks')
  await page.getByLabelText('Comment').fill('For the soup.')
  const network = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false)
  await button('Submit').click()
  await expect.element(page.getByText('No internet connection')).toBeVisible()
  network.mockReturnValue(true)
  // Retry leads back to the form with its text kept; it does not send by itself, hence the click
  // on submit that follows.
  await button('Retry').click()
  await button('Submit').click()
  await expect.element(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
})

// Four lists with four outcomes: two have options, the areas fail for want of an answer, and the
// subjects come back empty.
test('the sentence leaves out what it has no list for, and asks for each list once', async () => {
  settings.APP_NAME = 'Rudozuzer'
  // Id and name are the same, so the ids in the body below can be read as the words that were
  // clicked.
  const toTypes = (...names: string[]) => names.map(name => ({ id: name, name }))
  const calls = fakeBackEnd({
    'GET /v2/feedback/feedbacktypes': json({ feedbackTypes: toTypes('Idea', 'Complaint') }),
    'GET /v2/feedback/servicetypes': json({ serviceRequestTypes: toTypes('Food', 'Cleaning') }),
    'GET /v2/feedback/subjecttypes': json({}),
    [post]: status(202),
  })
  await openModule(Feedback, '/feedback')
  await button('Complaint').click()
  await button('Food').click()
  // The areas could not be had.
  await expect.element(button('Retry')).toBeVisible()
  await button('Date * Calendar').click()
  // Any day will do: the name of a day button holds a comma and the year, and the first match is
  // taken.
  await page.getByRole('dialog').getByRole('button', { name: /, 20/ }).first().click()
  // The chosen word is itself a button, through which the choice can be changed.
  await button('Food').click()
  await button('Cleaning').click()
  // `sentence()` gives a plain element, on which `expect` does not wait, so the check is repeated
  // until the sentence has caught up.
  await vi.waitFor(() =>
    expect(sentence()).toHaveTextContent(
      /a Complaint in regards to Cleaning on the \d\d\/\d\d\/20/,
    ),
  )
  await page.getByLabelText('Description').fill('Dust')
  await button('Submit').click()
  await expect.element(page.getByRole('heading', { name: 'Thank You' })).toBeVisible()
  // Changing Food to Cleaning adds no call: the lists are narrowed from what was already fetched.
  expect(calls.map(({ name }) => name.replace('/v2/feedback', ''))).toEqual([
    'GET /feedbacktypes',
    'GET /servicetypes',
    'GET /areatypes',
    'GET /subjecttypes',
    'POST ',
  ])
  // Area and subject had nothing to choose from and are absent from the body, and the earlier
  // choice of Food has left no trace.
  expect(calls.at(-1)?.body).toEqual({
    feedbackTypeId: 'Complaint',
    serviceTypeId: 'Cleaning',
    description: 'Dust',
    feedbackType: { id: '224960002', name: 'Feedback type' },
    feedbackDate: expect.any(String),
  })
})

test('where the back end has nothing to choose from, the sentence goes on without a word', async () => {
  settings.APP_NAME = 'Rudozuzer'
  // Belongs to a service, but since no service can be chosen here the filter lets it through.
  const areaTypes = [{ id: 'desks', name: 'Desks', serviceTypeId: 'cleaning' }]
  fakeBackEnd({
    'GET /v2/feedback/feedbacktypes': json({}),
    'GET /v2/feedback/servicetypes': json({ serviceRequestTypes: null }),
    'GET /v2/feedback/areatypes': json({ areaTypes }),
  })
  await openModule(Feedback, '/feedback')
  // Feedback types `{}` and service types null both read as empty lists, so the sentence moves on
  // to the areas. An empty list is no failure, hence no retry.
  await expect.element(button('Desks')).toBeVisible()
  expect(button('Retry').query()).toBeNull()
})

/**
 * The route makes the module leave the page at `/home` and mount afresh on return, which the next
 * test needs.
 */
const Pages = () => <Route path="/feedback" component={Feedback} />

test('the sentence begins with what was there to choose from before', async () => {
  settings.APP_NAME = 'Rudozuzer'
  const feedbackTypes = [{ id: 'idea', name: 'Idea' }]
  fakeBackEnd({ 'GET /v2/feedback/feedbacktypes': json({ feedbackTypes }) })
  await openModule(Pages, '/feedback')
  await expect.element(button('Idea')).toBeVisible()
  appHistory.push('/home')
  await expect.element(button('Idea')).not.toBeInTheDocument()
  // Waits for the cache to be written out before the module is opened again.
  await AppCache.flush()
  // From here on no list can be had, so the option seen next must come from what was kept.
  fakeBackEnd({})
  appHistory.push('/feedback')
  await expect.element(button('Idea')).toBeVisible()
  expect(button('Retry').query()).toBeNull()
})

/*
 * Runs the whole module in a browser against a fake back end, from the list to the details and the
 * actions of a stay. Each test sets the answers, opens an address and checks what is visible, and
 * some count the calls as well. Calling fakeBackEnd again in the middle of a test changes the
 * answers from then on, which is how a back end that fails later, or recovers, is played.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { formatDay } from '@/helpers/dates/formatDay'
import { getDayAfter } from '@/helpers/dates/getDayAfter'
import { device } from '@/helpers/device/device'
import { fakeBackEnd, holdAnswer, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import Accomodation from './Accomodation'

const getStays = 'GET /v3/stays'
const getStay = 'GET /v3/stays/1'

/**
 * The departure is counted in days from today: 0 is today, -1 yesterday. Fixed dates would slip
 * into the past as time goes by.
 */
const createStay = (id: string, departure: number) => ({
  id,
  reservationNumber: `R${id}`,
  siteName: 'Lodge',
  arrivalDateLocal: '2021-10-02T00:00:00',
  departureDateLocal: `${formatDay(getDayAfter(departure))}T00:00:00`,
  status: 'CheckedIn',
})
const stay = createStay('1', 0)
/**
 * What only the details tell: room, actions and custom properties. The list answers with the plain
 * stay.
 */
const details = {
  ...stay,
  room: '12',
  action: [{ type: 'Leave', url: '/leave' }],
  customProperties: { Shift: 'Day' },
}
const button = (name: string) => page.getByRole('button', { name })
const link = (name: string) => page.getByRole('link', { name })
const row = (name: string) => page.getByRole('listitem').filter({ hasText: name })

test('today’s departure is no past stay, and its details outlive a new list', async () => {
  const stays = [stay, createStay('2', -1), createStay('3', 4)]
  const calls = fakeBackEnd({ [getStays]: json({ stays }), [getStay]: json(details) })
  await openModule(Accomodation, '/accomodation')
  await expect.element(link('R1 - Lodge')).toBeVisible()
  expect(calls[0]?.query).toMatchObject({ departureDateOnAfter: formatDay(getDayAfter(-100)) })
  await expect.element(row('R1')).toHaveTextContent(/From: Sat, 10\/02\/2021 To: /)
  // query() looks once and doesn't wait, so this counts only because R1 has been seen before: the
  // list is there, and R2 isn't in it.
  expect(link('R2 - Lodge').query()).toBeNull()
  await button('Past').click()
  await expect.element(link('R2 - Lodge')).toBeVisible()
  expect(link('R1 - Lodge').query()).toBeNull()

  await button('Current and future stays').click()
  await link('R1 - Lodge').click()
  await expect.element(row('Room')).toHaveTextContent('12')
  await expect.element(row('Shift')).toHaveTextContent('Day')
  appHistory.push('/accomodation')
  // List, details, and the list again. The new list must have been asked for before the back end
  // starts to fail.
  await vi.waitFor(() => expect(calls).toHaveLength(3))
  // From here on no details can be read, so the action and the room below must come from what was
  // kept, although the new list has neither.
  fakeBackEnd({}, status(500))
  await link('R1 - Lodge').click()
  await expect.element(button('Leave')).toBeVisible()
  await expect.element(row('Room')).toHaveTextContent('12')
})

test('a room is "to be confirmed" only once it was asked for, and there is another try', async () => {
  // Holds the details back, so that the page can first be checked with nothing but the data of the
  // list.
  const held = holdAnswer()
  fakeBackEnd({ [getStays]: json({ stays: [stay] }), [getStay]: held.answer })
  await openModule(Accomodation, '/accomodation')
  await link('R1 - Lodge').click()
  await expect.element(row('Departure')).toBeVisible()
  expect(row('Room').query()).toBeNull()
  held.send(new Response(null, { status: 500 }))
  await expect.element(button('Retry')).toBeVisible()
  // A failed read tells nothing about the room either, so there is still no row for it.
  expect(row('Room').query()).toBeNull()
  fakeBackEnd({ [getStay]: json(stay) })
  await button('Retry').click()
  await expect.element(row('Room')).toHaveTextContent('To be confirmed')
  expect(button('Retry').query()).toBeNull()
})

const ownHost = 'https://gateway.example'
const message = { msgCode: 'CheckedIn_1', msgParams: { lodgeName: 'Lodge', roomNumber: 12 } }

// Each case gives an action and its target: a call for "POST …", otherwise the address to be
// opened, or undefined when neither may happen. The id of the stay, 1, takes the place of
// {stayId}.
test.for([
  ['a path', { url: '/do/{stayId}?now=1' }, 'POST /do/1'],
  ['an address of the back end', { url: `${ownHost}/do` }, 'POST /do'],
  ['an address of somebody else', { url: 'https://evil.example/do' }, undefined],
  ['an address that begins alike', { url: `${ownHost}.evil.example/do` }, undefined],
  ['an inactive action', { url: '/do', isActive: false }, 'POST /do'],
  ['an inactive one with a message', { url: '/do', isActive: false, ...message }, undefined],
  ['an inactive one with only a message', { url: null, isActive: false, ...message }, undefined],
  ['a page of the back end', { url: '/bags', isUserRedirected: true }, `${ownHost}/bags`],
  ['a page without "https://"', { url: 'a.example', isUserRedirected: true }, 'https://a.example/'],
  ['a page', { url: 'https://a.example/{stayId}', isUserRedirected: true }, 'https://a.example/1'],
] as const)('%s is called, opened or refused', async ([, action, target]) => {
  const open = vi.spyOn(device, 'openSystemView').mockResolvedValue()
  const answer = { ...details, action: [{ type: 'Go', ...action }] }
  const calls = fakeBackEnd({ [getStay]: json(answer) }, json({}))
  await openModule(Accomodation, '/accomodation/1/details')
  await button('Go').click()
  // Only an action with a msgCode asks first. Those here are inactive, so the alert has no
  // "Cancel", and "Ok" just closes it.
  if ('msgCode' in action) {
    await expect.element(page.getByText('You are checked into Lodge, room 12.')).toBeVisible()
    expect(button('Cancel').query()).toBeNull()
    await button('Ok').click()
  }
  // What was done may have changed the stay.
  const isCalled = target?.startsWith('POST')
  // Three calls are the details, the action and the details once more; a page that is opened, or a
  // refusal, leaves it at the first one.
  await expect.poll(() => calls.length).toBe(isCalled ? 3 : 1)
  // When an action is refused, nothing was opened, so both sides are undefined.
  expect(isCalled ? calls[1]?.name : open.mock.lastCall?.[0]).toBe(target)
})

test('who has checked out, but can’t read the stay, isn’t told that they are checked in', async () => {
  const answer = { ...details, action: [{ type: 'CheckOut', url: '/do' }] }
  fakeBackEnd({ [getStay]: json(answer), 'POST /do': json({}) })
  await openModule(Accomodation, '/accomodation/1/details')
  await expect.element(page.getByText('CheckedIn')).toBeVisible()
  // The check-out itself still works, but reading the stay afterwards fails.
  fakeBackEnd({ 'POST /do': json({}) }, status(500))
  await button('Check Out').click()
  await expect.element(button('Retry')).toBeVisible()
  // The status from before the check-out is no longer true, so it must not be shown, even though
  // nothing newer could be read.
  expect(page.getByText('CheckedIn').query()).toBeNull()
  fakeBackEnd({ [getStay]: json({ ...answer, status: 'CheckedOut' }) })
  await button('Retry').click()
  await expect.element(page.getByText('CheckedOut')).toBeVisible()
})

test('a stay is the same whatever letters its id has in address, list and details', async () => {
  // Three spellings of one id: Aa-Bb in the address, AA-BB in the list and aa-bb in the details.
  // Each address has its own answer, as the id is sent the way it was found.
  fakeBackEnd({
    [getStays]: json({ stays: [{ ...stay, id: 'AA-BB' }] }),
    'GET /v3/stays/AA-BB': json({ ...details, id: 'aa-bb' }),
    'GET /v3/stays/Aa-Bb': json({ ...details, id: 'aa-bb' }),
  })
  await openModule(Accomodation, '/accomodation/Aa-Bb/details')
  await expect.element(row('Room')).toHaveTextContent('12')
  appHistory.push('/accomodation')
  await link('R1 - Lodge').click()
  await expect.element(button('Leave')).toBeVisible()
  await expect.element(row('Room')).toHaveTextContent('12')
})

test('a stay that doesn’t exist, or can’t be had, says so', async () => {
  // A 404 says that there is no such stay, while the 500 below only means that it can't be had now
  // and offers another try.
  fakeBackEnd({}, status(404))
  const { unmount } = await openModule(Accomodation, '/accomodation/1/details')
  await expect.element(page.getByText('does not exist')).toBeVisible()
  // Takes the first page away, so that the next search finds only what the second one shows.
  await unmount()
  fakeBackEnd({}, status(500))
  await openModule(Accomodation, '/accomodation')
  await expect.element(button('Retry')).toBeVisible()
})

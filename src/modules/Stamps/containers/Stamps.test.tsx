/*
 * Runs the whole module in a browser against a faked back end and checks what the user sees. The
 * tests cover cards of several sites, the way from confirming to the end of the countdown, and
 * redemptions that are refused. Calling `fakeBackEnd` again in the middle of a test changes the
 * answers from there on.
 */
import { ToastContainer } from 'react-toastify'
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { getSiteId } from '@/helpers/core/getSiteId'
import { fakeBackEnd, json, status } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import { store } from '@/helpers/store/store'
import { noteRedemption } from '../actions/redeemReward'
import Stamps from './Stamps'

const getCard = 'GET /v1/user/stamps'
const redeem = 'POST /v1/user/stamps/redeem'

/**
 * Mirrors a card of nine stamps: 4 gives "4/9" and no reward, 9 gives "9/9" and a reward.
 */
const createCard = (stampsCollected: number) => ({
  stampsCollected,
  stampsToCollectReward: 9,
  isRewardAvailable: stampsCollected === 9,
})
const button = (name: string) => page.getByRole('button', { name })

test('a card belongs to its site, and stays when it can’t be read anew', async () => {
  fakeBackEnd({ [getCard]: json(createCard(4)) })
  const { enterSite } = await openModule(Stamps, '/stamps')
  await expect.element(page.getByText('4/9')).toBeVisible()

  // From here each call fails with 500, so a count that still shows can only come from the store.
  fakeBackEnd({}, status(500))
  enterSite('Camp')
  await expect.element(button('Retry')).toBeVisible()
  // The first site's count must not show up at a site whose own card couldn't be read.
  expect(page.getByText('/9').query()).toBeNull()
  enterSite('Haldenvoss Campus')
  await expect.element(page.getByText('4/9')).toBeVisible()
})

test('a free coffee waits for a confirmation, and for 60 seconds at the till', async () => {
  const calls = fakeBackEnd({ [getCard]: json(createCard(9)), [redeem]: status(400) })
  await openModule(
    () => (
      <>
        <ToastContainer />
        <Stamps />
      </>
    ),
    '/stamps',
  )
  await button('Collect reward').click()
  await button('Cancel').click()
  // The one call is the reading of the card: neither opening the confirmation nor cancelling it
  // sends anything.
  expect(calls).toHaveLength(1)

  // The back end refuses with 400 and the card read afterwards still has its reward, so the
  // failure is told and 9/9 stays.
  await button('Collect reward').click()
  await button('Redeem').click()
  await expect.element(page.getByText('Something went wrong')).toBeVisible()
  await expect.element(page.getByText('9/9')).toBeVisible()

  fakeBackEnd({ [redeem]: json(createCard(0)) })
  // Only the clock and the intervals are faked, which is what the countdown uses. `setTimeout`
  // stays real for whatever waits by it.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'] })
  await button('Collect reward').click()
  await button('Redeem').click()
  await expect.element(page.getByText('60 seconds left')).toBeVisible()
  await expect.poll(() => document.activeElement?.textContent).toBe('Redeem!')
  // Waits until the countdown has set its interval, as advancing the time before that would not
  // reach it.
  await expect.poll(vi.getTimerCount).toBe(1)
  // After 59 of 60 seconds, 1000 ms are left, which gives 1. The next second reaches the end, and
  // the card with 0 stamps comes back.
  vi.advanceTimersByTime(59_000)
  await expect.element(page.getByText('1 seconds left')).toBeVisible()
  vi.advanceTimersByTime(1000)
  await expect.element(page.getByText('0/9')).toBeVisible()
})

// The answer to the redeeming again has 9 stamps and a reward, so the countdown can't depend on
// the reward being gone.
test('the time at the till begins also where the card has a second reward', async () => {
  fakeBackEnd({ [getCard]: json(createCard(9)), [redeem]: json(createCard(9)) })
  await openModule(Stamps, '/stamps')
  await button('Collect reward').click()
  await button('Redeem').click()
  await expect.element(page.getByText('60 seconds left')).toBeVisible()
})

test.for([
  ['begins the time at the till where another one got no answer', 'asked', '60 seconds left'],
  ['reads the card anew', undefined, '0/9'],
] as const)('a redemption that is refused %s', async ([, last, shown]) => {
  fakeBackEnd({ [getCard]: json(createCard(9)) })
  await openModule(Stamps, '/stamps')
  await expect.element(page.getByText('9/9')).toBeVisible()
  // Puts the store in the state that an earlier try would have left: 'asked' for one without an
  // answer, `undefined` for none.
  store.dispatch(noteRedemption(getSiteId() ?? '', last))
  // The reward is gone by now. With 'asked' noted, that means the earlier try arrived; without it,
  // the card is just shown as it is.
  fakeBackEnd({ [getCard]: json(createCard(0)), [redeem]: status(400) })
  await button('Collect reward').click()
  await button('Redeem').click()
  await expect.element(page.getByText(shown)).toBeVisible()

  // Beginning the time removes the note, so coming back shows the card and no second countdown.
  appHistory.push('/home')
  await expect.element(page.getByText('Stamps')).not.toBeInTheDocument()
  appHistory.push('/stamps')
  await expect.element(page.getByText('0/9')).toBeVisible()
})

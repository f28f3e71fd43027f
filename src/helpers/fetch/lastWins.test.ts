/*
 * Runs `lastWins` over a real action creator and store, with only the back end faked. The first
 * answer is held back, so that later choices overtake it; the bodies sent then show what left, and
 * in which order.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { nobody, provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore, store } from '@/helpers/store/store'
import { session } from '@/helpers/tokens/session'
import { createApiAction } from './createApiAction'
import { fakeBackEnd, holdAnswer, status } from './fakeBackEnd'
import { lastWins } from './lastWins'
import { mainApi } from './mainApi'

/**
 * With no handlers in `then`, a 202 gives just `ok` and the status. No token is needed, so nothing
 * is sent but the choices.
 */
const chooseTea = lastWins(
  createApiAction<{ tea: string }>({
    argConfig: { tea: { toBody: true } },
    preRequest: mainApi('POST', '/v2/tea'),
    then: {},
    withAccessToken: false,
  }),
)

beforeEach(() => {
  provideFakeCore({ coreReducer: (state = nobody) => state })
  configureStore()
})

/** A back end that is slow to answer the first choice. */
const holdFirst = () => {
  const held = holdAnswer()
  // Used up by the first call; each later one gets a 202 at once.
  const answers: (() => Response | Promise<Response>)[] = [held.answer]
  const calls = fakeBackEnd({}, () => (answers.shift() ?? status(202))())
  return { send: held.send, getSent: () => calls.map(({ body }) => body) }
}

test('a choice waits for no earlier one, and goes again after one that may arrive later', async () => {
  const { send, getSent } = holdFirst()
  const first = store.dispatch(chooseTea({ tea: 'green' }))
  const others = ['mint', 'black'].map(tea => store.dispatch(chooseTea({ tea })))
  // Both end while green is still running, so neither is alone and neither has a result.
  expect(await Promise.all(others)).toEqual([undefined, undefined])
  send(new Response(null, { status: 504 }))
  expect(await first).toMatchObject({ ok: true })
  // Green ends last, even with a 504, and sends black again: its 202 is what `first` resolves to.
  expect(getSent()).toEqual(['green', 'mint', 'black', 'black'].map(tea => ({ tea })))
})

test('what a user has chosen who has left is not sent for the next one', async () => {
  const { getSent } = holdFirst()
  const hear = vi.fn()
  store.dispatch(chooseTea({ tea: 'green' })).then(hear)
  await store.dispatch(chooseTea({ tea: 'mint' }))
  session.end()
  // Green no longer counts as running, so black starts alone: `last` is cleared, and black gets
  // its own result.
  expect(await store.dispatch(chooseTea({ tea: 'black' }))).toMatchObject({ ok: true })
  expect(getSent()).toEqual(['green', 'mint', 'black'].map(tea => ({ tea })))
  expect(hear).not.toHaveBeenCalled()
})

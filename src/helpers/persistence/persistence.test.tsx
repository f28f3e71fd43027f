/*
 * Runs a small Notes slice through the real store, worker and browser storage, and checks what
 * ends up on the device and what a page gets back from it. Before each test the storages are
 * emptied and a new store is set up with a fake core, so a test starts with nobody signed in. Most
 * tests then log in, show or inject the slice, change it and read the database directly. Writing
 * goes on in a worker, after dispatch has returned, so a test has to wait or poll before it looks.
 * Entries put in with setMany bypass the store, which makes them stand for earlier visits, other
 * users or other windows.
 */
import { clear, entries, setMany } from 'idb-keyval'
import { useLayoutEffect } from 'react'
import { Provider, useSelector } from 'react-redux'
import { array, object, string } from 'valibot'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { maybe } from '@/helpers/answers/maybe'
import { nobody, provideFakeCore } from '@/helpers/core/provideFakeCore'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { configureStore, store } from '@/helpers/store/store'
import type { AppAction, RootState } from '@/helpers/store/types'
import { session } from '@/helpers/tokens/session'
import { getSurvivorsKey } from './getSurvivorsKey'
import type { KeptFields } from './KeptFields'
import { keptSlices } from './keptSlices'
import { localState } from './localState'
import { ownState } from './ownState'
import { restoredFor } from './restoredFor'
import { untilStateIsKept } from './untilStateIsKept'
import { withReducer } from './withReducer'

/**
 * Each field is kept in another way: list as the user's own, seen as answers, draft as something
 * being written, and locks not at all. Of seen, only the tutorial outlives a logout.
 */
interface NotesState {
  list?: string[]
  draft: string
  seen: { tutorial?: string; news?: string }
  locks: { saving: boolean }
}

type NotesAction =
  { type: 'NOTES_CHANGED'; change: Partial<NotesState> } | { type: 'NOTES_REMOVED' }

/**
 * This merges into the types of the whole program, so dispatch and getState know the slice. It is
 * optional because the store has no Notes until its reducer is injected.
 */
declare module '@/helpers/store/types' {
  interface RootState {
    /** For the tests of what the device keeps. */
    Notes?: NotesState
  }
  interface Actions {
    Notes: NotesAction
  }
}

const initial: NotesState = { list: [], draft: '', seen: {}, locks: { saving: false } }
/**
 * After NOTES_REMOVED the list is absent rather than empty. The device must learn of that too, as
 * a list that is undefined.
 */
const notesReducer = (state = initial, action: AppAction): NotesState => {
  if (action.type === 'NOTES_CHANGED') return { ...state, ...action.change }
  const { list, ...others } = state
  return action.type === 'NOTES_REMOVED' ? others : state
}

const user = { username: 'Ada@Site.example', contactId: 'ada' }
const coreReducer = (state = nobody, { type }: AppAction) =>
  type === 'LOGGED_IN' ? { ...state, user: { ...state.user, ...user } } : state

const change = (change: Partial<NotesState>) => store.dispatch({ type: 'NOTES_CHANGED', change })

const keptFields: KeptFields<NotesState> = {
  answers: { seen: object({ tutorial: maybe(string()), news: maybe(string()) }) },
  own: { list: array(string()) },
  // What the device had comes first: kept ['bread'] and added ['milk'] give ['bread', 'milk'].
  // Either side may lack the list, hence the defaults.
  join: ({ list: kept = [] }, { list: added = [] }) => ({ list: [...kept, ...added] }),
  writing: { draft: string() },
}

/** Has the slice there without a page. */
const beginNotes = () => {
  // Both steps are needed: the reducer makes the slice, but getPersistenceMessages goes through
  // the keys of restoredFor and would pass over a slice that is not among them.
  store.injectReducer('Notes', notesReducer)
  restoredFor.set('Notes', undefined)
}

const showNotes = () => {
  // Each call wraps a new component, so a second call in a test is a page opened afresh. It prints
  // the slice as JSON, which lets tests wait for a piece of text such as "draft":"".
  const Notes = withReducer(
    'Notes',
    notesReducer,
    keptFields,
  )(() => {
    const notes = useSelector((state: RootState) => state.Notes)
    return <pre>{JSON.stringify(notes)}</pre>
  })
  return render(
    <Provider store={store}>
      <Notes />
    </Provider>,
  )
}

/**
 * These are parts of entries, to be spread and overridden. The user's own entry has an empty
 * version because only answers depend on a release.
 */
const ada = { userId: 'ada@site.example', version: '1' }
const done = { ...ada, version: '', data: { list: ['milk'] } }
const grace = { userId: 'grace@site.example' }

const getKept = async () => Object.fromEntries(await entries<string, unknown>(localState))

beforeEach(async () => {
  localStorage.clear()
  sessionStorage.clear()
  // A slice that belongs to a user makes no entries without a session, so the token is given
  // another minute.
  localStorage.setItem('accessTokenValidTill', String(Date.now() + 60_000))
  await clear(localState)
  provideFakeCore({ coreReducer })
  provideModules({
    ...moduleTables,
    moduleConfigMap: new Map([
      [
        './Notes/config',
        {
          moduleId: 'Notes',
          cacheVersion: '1',
          modulePath: '/notes',
          pagePaths: {},
          logoutSurvivingDataStructure: { seen: { tutorial: true } },
        },
      ],
    ]),
  })
  configureStore()
  // This has to follow configureStore: setting up persistLocallyMiddleware clears all
  // descriptions, and a slice without a version is not kept.
  keptSlices.describe('Notes', keptFields, { version: '1' })
})

afterEach(() => {
  // The test of the slow storage leaves its fake timeouts in place, and they would stall the tests
  // after it.
  vi.useRealTimers()
})

// Answers and images go in both cases, whether or not an image names its user. Only the entry with
// what the user has done tells the two endings apart.
test.for<[how: string, end: AppAction, kept: string[]]>([
  ['by hand leaves nothing', { type: 'LOGOUT' }, []],
  ['by itself leaves what the user has done', { type: 'SESSION_ENDED' }, ['own_Notes']],
])('a sign-in that ends %s on the device', async ([, end, kept]) => {
  const photo = { timestamp: 0, src: 'data:image/png;base64, iVBO' }
  store.dispatch({ type: 'LOGGED_IN' })
  // The worker must be through with the login before the entries are laid in, or the login and not
  // the ending might be what removes them.
  await untilStateIsKept()
  await setMany(
    [
      ['Notes', ada],
      ['own_Notes', done],
      ['image_mine', { ...photo, userId: ada.userId }],
      ['image_of_somebody', photo],
    ],
    localState,
  )
  store.dispatch(end)
  await untilStateIsKept()
  expect(Object.keys(await getKept())).toEqual(kept)
})

test('a device keeps the state of its user, until the logout or the next user', async () => {
  // A userId of null marks data that belong to no user. This entry has to outlast both the login,
  // which removes the one of grace, and the logout.
  const shared = { version: '1', userId: null, data: {} }
  await setMany(
    [
      ['Faq', { version: '1', userId: 'grace', data: {} }],
      ['Shared', shared],
    ],
    localState,
  )
  beginNotes()
  change({ list: ['not signed in'] })

  // The login itself keeps the slice begun before it, and remembers it for comparison. The next
  // change needs that earlier slice, as keepSlice looks for survivors only when it has one.
  store.dispatch({ type: 'LOGGED_IN' })
  // The sign-in outlives its access token.
  localStorage.setItem('accessTokenValidTill', '0')
  localStorage.setItem('refreshToken', 'renew-me')
  change({ list: ['milk'], seen: { tutorial: 'today', news: 'today' }, locks: { saving: true } })
  // Only the tutorial is expected here, although news changes along with it: pickFields follows
  // the structure in the config.
  const survivors = { [getSurvivorsKey('Notes', 'ada')]: { seen: { tutorial: 'today' } } }
  const seen = { tutorial: 'today', news: 'today' }
  await vi.waitFor(async () =>
    expect(await getKept()).toEqual({
      Shared: shared,
      Notes: { version: '1', userId: 'ada@site.example', data: { seen } },
      own_Notes: { version: '', userId: 'ada@site.example', data: { list: ['milk'] } },
      ...survivors,
    }),
  )

  // The survivors stay because their key comes from the module and the contact, and their value
  // names no user.
  store.dispatch({ type: 'LOGOUT' })
  await vi.waitFor(async () => expect(await getKept()).toEqual({ Shared: shared, ...survivors }))
})

test.for<[what: string, kept: Record<string, object>, list: string[], news?: string]>([
  ['its own entries', { Notes: ada, own_Notes: done }, ['milk'], 'today'],
  ['what belongs to nobody', { Notes: { ...ada, userId: null } }, [], 'today'],
  [
    'nothing of another user',
    { Notes: { ...ada, ...grace }, own_Notes: { ...done, ...grace } },
    [],
  ],
  [
    'what the user has done in an earlier release, but no answers',
    { Notes: { ...ada, version: '0' }, own_Notes: done },
    ['milk'],
  ],
  ['no list that is none any more', { own_Notes: { ...done, data: { list: {} } } }, []],
])('a module gets back %s', async ([, kept, list, news]) => {
  // These are the data of every entry that brings none. The entry of answers thus also holds a
  // list, a draft and a lock, none of which may come back: the list is ['milk'] from the own entry
  // or stays empty, never ['bread'].
  const data = { list: ['bread'], seen: { news: 'today' }, draft: 'eggs', locks: { saving: true } }
  const survivors = { seen: { tutorial: 'today' } }
  await setMany(
    [
      ...Object.entries(kept).map(([key, entry]): [string, object] => [key, { data, ...entry }]),
      [getSurvivorsKey('Notes', 'ada'), survivors],
    ],
    localState,
  )
  store.dispatch({ type: 'LOGGED_IN' })
  const page = await showNotes()
  await expect.element(page.getByText('"draft":""')).toBeVisible()
  // The tutorial is there in all cases, even beside entries of another user, since it comes from
  // the survivors of this contact. Where news is undefined, toEqual takes it as absent.
  expect(store.getState().Notes).toEqual({ ...initial, list, seen: { tutorial: 'today', news } })
})

const Earlier = () => {
  // Layout effects run after the whole tree has been rendered, so the slice appears when the
  // sibling has already been drawn without it.
  useLayoutEffect(beginNotes, [])
  return null
}

test('only what has changed is written, and nothing of another user is mixed in', async () => {
  const notes = () => expect.poll(async () => (await getKept()).own_Notes)
  const entry = { ...done, data: { list: ['as it was'] } }
  beginNotes()
  store.dispatch({ type: 'LOGGED_IN' })
  change({ list: ['milk'] })
  await notes().toMatchObject({ data: { list: ['milk'] } })

  // The storage is changed behind the store's back. If a change of seen wrote the list as well,
  // ['milk'] would replace this value.
  await setMany([['own_Notes', entry]], localState)
  change({ seen: { news: 'today' } })
  // The poll below would succeed at its first look, before the worker had written anything, so the
  // worker has to be done first.
  await untilStateIsKept()
  await notes().toEqual(entry)
  store.dispatch({ type: 'NOTES_REMOVED' })
  await notes().toMatchObject({ data: { list: undefined } })

  // Now the stored entry is of another user. The next write must replace it as a whole, leaving
  // neither its owner nor its list.
  await setMany([['own_Notes', { ...entry, ...grace }]], localState)
  change({ list: ['eggs'] })
  await notes().toEqual({ ...done, data: { list: ['eggs'] } })
})

test('a page that ends while it is kept costs at most answers', async () => {
  // Logging in before the slice exists keeps the login from writing it, so both entries are still
  // to be posted when the change comes.
  store.dispatch({ type: 'LOGGED_IN' })
  beginNotes()
  // The spy only listens; the messages still reach the worker. They are posted during dispatch, so
  // their order can be read right after the change.
  const post = vi.spyOn(Worker.prototype, 'postMessage')
  change({ list: ['milk'], seen: { news: 'today' } })
  const keys = post.mock.calls.map(([{ info }]) => info.key)
  expect(keys.slice(0, 2)).toEqual(['own_Notes', 'Notes'])
  await untilStateIsKept()
})

test.for([
  ['has only read', 'milk'],
  ['could not read', '"list":[]'],
] as const)('a window writes nothing over what it %s', async ([how, shown]) => {
  await setMany([['own_Notes', done]], localState)
  store.dispatch({ type: 'LOGGED_IN' })
  await untilStateIsKept()
  // The spy acts on the page alone. The worker has a database prototype of its own and can still
  // write when reading fails here.
  const storage = vi.spyOn(IDBDatabase.prototype, 'transaction')
  if (how === 'could not read') {
    storage.mockImplementation(() => {
      throw new DOMException('Busy')
    })
  }
  const page = await showNotes()
  await expect.element(page.getByText(shown)).toBeVisible()
  // The page needs its transactions back for setMany, which now plays a window that has changed
  // the list meanwhile.
  storage.mockRestore()
  await setMany([['own_Notes', { ...done, data: { list: ['changed elsewhere'] } }]], localState)
  // Only seen changes, so only the answers may be written. In the second case the list on the page
  // is empty because it could not be read, and that must not count as a change by the user.
  change({ seen: { news: 'today' } })
  await untilStateIsKept()
  expect(await getKept()).toMatchObject({
    Notes: { data: { seen: { news: 'today' } } },
    own_Notes: { data: { list: ['changed elsewhere'] } },
  })
})

/** Has the storage answer when it is told to. */
const holdReads = () => {
  const held: (() => void)[] = []
  const { get } = IDBObjectStore.prototype
  vi.spyOn(IDBObjectStore.prototype, 'get').mockImplementation(function (
    this: IDBObjectStore,
    key,
  ) {
    const request = get.call(this, key)
    const late = new EventTarget() as IDBRequest
    request.onsuccess = event => {
      Object.assign(late, { result: request.result })
      held.push(() => late.onsuccess?.(event))
    }
    return late
  })
  return () => {
    for (const answer of held) answer()
  }
}

// The number is the seconds that pass before the outcome. A late answer puts ['bread'] before the
// ['milk'] added meanwhile; after silence the list on the page counts alone.
test.for([
  ['answers late', 3, ['bread', 'milk']],
  ['stays silent', 30, ['milk']],
] as const)('a storage that %s makes no list an empty one', async ([how, seconds, list]) => {
  await setMany([['own_Notes', { ...done, data: { list: ['bread'] } }]], localState)
  store.dispatch({ type: 'LOGGED_IN' })
  await untilStateIsKept()
  // Only timeouts can be skipped; the clock, the database and the worker go on as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const answer = holdReads()
  const page = await showNotes()
  // Within two seconds the page gives up waiting and shows its initial state. The list looks
  // empty, but ownState does not yet count it as known.
  await vi.advanceTimersByTimeAsync(2000)
  await expect.element(page.getByText('"list":[]')).toBeVisible()
  expect(ownState.isKnown('Notes')).toBe(false)
  // This change is not written yet, since keepSlice passes over a slice that is still awaited. It
  // becomes what join adds to the kept list.
  change({ list: ['milk'] })
  const isKept = untilStateIsKept()
  // In the silent case this makes 2 + 28 = 30 seconds. The limit of 30 in awaitOwnState started
  // only after the page had stopped waiting, so it is not over yet; two more seconds end it.
  await vi.advanceTimersByTimeAsync((seconds - 2) * 1000)
  expect(ownState.isKnown('Notes')).toBe(false)
  if (how === 'answers late') answer()
  else await vi.advanceTimersByTimeAsync(2000)
  expect(await isKept).toBe(true)
  expect(store.getState().Notes?.list).toEqual(list)
  vi.restoreAllMocks()
  expect(await getKept()).toMatchObject({ own_Notes: { data: { list } } })
})

test('what somebody has begun as a guest is kept as soon as they have an account', async () => {
  const page = await showNotes()
  await expect.element(page.getByText('draft')).toBeVisible()
  change({ list: ['milk'] })
  // Nothing was written for the guest, as no user name was known. The login alone has to write the
  // list, without another change.
  store.dispatch({ type: 'LOGGED_IN' })
  await expect.element(page.getByText('milk')).toBeVisible()
  await untilStateIsKept()
  expect((await getKept()).own_Notes).toMatchObject({ data: { list: ['milk'] } })
})

test('all windows of a user end with the latest of what they share', async () => {
  // A channel also reaches other channel objects of the same name in the same window, so this one
  // can play a second window. It does not hear its own messages.
  const other = new BroadcastChannel('shared_state')
  const told: { val: object; changedAt: number }[] = []
  other.onmessage = ({ data }) => told.push(data)
  // Builds on the last message the store has sent, with a time relative to it. It also sends a
  // draft, which the store must ignore because only the list is described as the user's own.
  const tell = (list: string, delay: number, fields = {}) => {
    const message = told.at(-1)
    if (!message) throw new Error('Nothing was shared')
    const val = { ...message.val, data: { list: [list], draft: list }, ...fields }
    other.postMessage({ ...message, val, changedAt: message.changedAt + delay })
  }
  store.dispatch({ type: 'LOGGED_IN' })
  const page = await showNotes()
  await expect.element(page.getByText('draft')).toBeVisible()
  change({ list: ['milk'] })
  // Answers are not shared between windows, so this change adds no second message.
  change({ seen: { news: 'today' } })
  await expect.poll(() => told).toMatchObject([{ val: { data: { list: ['milk'] } } }])

  const lists = new Set<string>()
  store.subscribe(() => lists.add(String(store.getState().Notes?.list)))
  // With t as the time of the first message, bread at t + 2 is taken, the change at t + 1 is older
  // and dropped, the one of grace is turned away by its user, and eggs at t + 4 wins.
  tell('bread', 2)
  tell('a change that was late', 1)
  tell('what another user needs', 3, grace)
  tell('eggs', 4)
  await expect.poll(() => store.getState().Notes).toMatchObject({ list: ['eggs'], draft: '' })
  expect([...lists]).toEqual(['bread', 'eggs'])
  // What was taken over from the other window is not sent back, or two windows would go on telling
  // each other the same thing.
  expect(told).toHaveLength(1)
  other.close()
})

test('a module shows itself also when its slice came while it was being drawn', async () => {
  const Notes = withReducer('Notes', notesReducer, keptFields)(() => 'My notes')
  const page = await render(
    <Provider store={store}>
      <Earlier />
      <Notes />
    </Provider>,
  )
  await expect.element(page.getByText('My notes')).toBeVisible()
})

test('what survives a logout is there for the next login within the same visit', async () => {
  store.dispatch({ type: 'LOGGED_IN' })
  const before = await showNotes()
  await expect.element(before.getByText('draft')).toBeVisible()
  change({ seen: { tutorial: 'today' }, draft: 'eggs' })
  // The survivors must be on the device before the logout, because the next page gets them from
  // there.
  await vi.waitFor(async () =>
    expect(await getKept()).toHaveProperty(getSurvivorsKey('Notes', 'ada')),
  )
  await before.unmount()
  store.dispatch({ type: 'LOGOUT' })
  // The reset forgets which slices were restored, so the next page reads the storage again. The
  // draft must not come back with the tutorial.
  store.dispatch({ type: 'RESET_STATE' })
  store.dispatch({ type: 'LOGGED_IN' })
  const page = await showNotes()
  await expect.element(page.getByText('"draft":"","seen":{"tutorial":"today"}')).toBeVisible()
})

test('whoever has to sign in again finds what they had begun', async () => {
  store.dispatch({ type: 'LOGGED_IN' })
  const before = await showNotes()
  await expect.element(before.getByText('draft')).toBeVisible()
  change({ list: ['milk'] })
  // The list has to be stored before the reset, as the new page can have it only from the device.
  await vi.waitFor(async () => expect(await getKept()).toHaveProperty('own_Notes'))
  await before.unmount()
  // The sign-in has run out, without a logout.
  store.dispatch({ type: 'RESET_STATE' })
  store.dispatch({ type: 'LOGGED_IN' })
  const page = await showNotes()
  await expect.element(page.getByText('"list":["milk"]')).toBeVisible()
})

test.for<[who: string, end: AppAction[], draft: string]>([
  ['the same user', [], 'eggs'],
  ['somebody after a logout', [{ type: 'LOGOUT' }], ''],
])('a page that is loaded anew has what was being written, for %s', async ([, end, draft]) => {
  store.dispatch({ type: 'LOGGED_IN' })
  const before = await showNotes()
  await expect.element(before.getByText('draft')).toBeVisible()
  change({ draft: 'eggs' })
  // The tab of the test stays visible, so both the property and the event are simulated. The
  // middleware keeps the draft only when the document is hidden.
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(true)
  document.dispatchEvent(new Event('visibilitychange'))
  for (const action of end) store.dispatch(action)
  await before.unmount()

  // A new store takes the place of a reload: slices are forgotten, while the session storage
  // remains as it would in the same tab.
  configureStore()
  store.dispatch({ type: 'LOGGED_IN' })
  const page = await showNotes()
  await expect.element(page.getByText(`"draft":"${draft}"`)).toBeVisible()
})

test('what somebody has written elsewhere is gone with the first page of the next user', async () => {
  // The draft belongs to a module this test does not open. Opening Notes must still clear it, as
  // the contact is not the one who signs in.
  const before = { contactId: 'grace', fields: { Feedback: { draft: 'eggs' } } }
  sessionStorage.setItem('written', JSON.stringify(before))
  store.dispatch({ type: 'LOGGED_IN' })
  const page = await showNotes()
  await expect.element(page.getByText('draft')).toBeVisible()
  expect(JSON.stringify(sessionStorage)).not.toContain('eggs')
})

test('a page opens also where what was being written can no longer be read', async () => {
  // The JSON breaks off in the middle, so parsing it throws. That must cost the draft at most, not
  // the page.
  sessionStorage.setItem('written', '{"contactId":')
  store.dispatch({ type: 'LOGGED_IN' })
  const page = await showNotes()
  await expect.element(page.getByText('draft')).toBeVisible()
})

test('who has left while the device was busy orders nothing any more', async () => {
  const order = vi.fn()
  // This is not awaited, because a promise of a session that has ended stays pending for ever.
  untilStateIsKept().then(order)
  session.end()
  // The second wait begins after the end of the session and does finish. By then the first one
  // would have called order if it were still going to.
  await untilStateIsKept()
  expect(order).not.toHaveBeenCalled()
})

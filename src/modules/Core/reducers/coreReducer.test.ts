/*
 * Checks the combined reducer from outside: `run` feeds a chain of actions to `coreReducer`, and
 * the tests compare the state that comes out. That state is complete, so a later run can start
 * from it, and several tests branch from one moment into different continuations. Sample
 * notifications are cast from partial objects and hold just the fields that a test needs.
 */
import { describe, expect, it } from 'vitest'
import type { CoreAction } from '../types/CoreAction'
import type { CoreState, CoreUser } from '../types/CoreState'
import type { InAppNotification } from '../types/InAppNotification'
import type { LegalDocument } from '../types/LegalDocument'
import { coreReducer } from './coreReducer'
import { defaultState } from './defaultState'

/**
 * Overrides replace whole branches of the default state, so a test that sets `context` or `user`
 * has to give every field of it that matters.
 */
const run = (state: Partial<CoreState>, ...actions: CoreAction[]) =>
  actions.reduce<CoreState>(coreReducer, { ...defaultState, ...state })

const site = { id: 'campus', name: 'Campus' }
/**
 * A null `id` stands for a user without a site, and then the answer also says that one has to be
 * chosen.
 */
const returnContext = (id: string | null, theme: CoreUser['theme'] = null): CoreAction => ({
  type: 'USER_CONTEXT_RETURNED',
  user: { firstName: 'Ada', email: 'ada@site.example', theme },
  context: { site: id ? { ...site, id } : null },
  access: { shouldSelectSiteContext: !id },
})

describe('coreReducer', () => {
  it('keeps nothing of the user before at a login but the typed name', () => {
    // Leaves a notification, a site and a first name to be dropped, and beside them the typed name
    // that has to survive.
    const before = run(
      { notifications: [{ id: 'n' } as InAppNotification] },
      { type: 'USERNAME_SET', username: 'ada@site.example' },
      returnContext('campus'),
    )
    const next = run(before, { type: 'LOGGED_IN', currentGeoCode: 'EU' })
    // Compared with the whole default state, so anything else that outlives the login fails the
    // test, not only what was set above.
    expect(next).toEqual({
      ...defaultState,
      context: { ...defaultState.context, currentGeoCode: 'EU' },
      user: { ...defaultState.user, username: 'ada@site.example' },
    })
    // A username in the action itself wins over the typed one that the state still holds.
    const guest = run(next, { type: 'LOGGED_IN', username: 'guest_user', isGuest: true })
    expect(guest.user).toEqual({ ...defaultState.user, username: 'guest_user', isGuest: true })
  })

  it('tells from the user context whether the site has changed', () => {
    const theme = { id: 't', name: 'Sea', settings: [] }
    // Going from no site to the campus counts as a change, so the old theme goes. The geography
    // code is not tied to the site and stays.
    const first = run(
      { context: { site: null, theme, currentGeoCode: 'EU' } },
      { type: 'USERNAME_SET', username: 'typed' },
      returnContext('campus'),
    )
    expect(first.context).toEqual({
      currentGeoCode: 'EU',
      theme: null,
      site,
      siteHasChanged: true,
    })
    // The answer has no username of its own, so the typed one must be merged with it and not be
    // lost.
    expect(first.user).toMatchObject({ username: 'typed', firstName: 'Ada' })
    // The same site once more: the flag has to return to false and not linger from the first
    // answer.
    expect(run(first, returnContext('campus')).context.siteHasChanged).toBe(false)
    // Starts from `first` again, so this is the step from the campus to no site at all, which is a
    // change as well.
    const left = run(first, returnContext(null))
    expect(left.context).toMatchObject({ site: null, siteHasChanged: true })
    expect(left.access.shouldSelectSiteContext).toBe(true)
  })

  it('shows no notices and colours of a site that the user has left', () => {
    const theme = { id: 'sea', name: 'Sea' }
    const before = run(
      { context: { site, theme: { ...theme, settings: [] } } },
      { type: 'NOTIFICATIONS_RETURNED', list: [{ id: 'n' } as InAppNotification] },
    )
    // Same site and same theme id: the loaded theme keeps its settings, although the answer names
    // the theme without them.
    const { context, notifications } = run(before, returnContext('campus', theme))
    expect([context.theme, notifications]).toEqual([before.context.theme, before.notifications])
    // Another site, and an answer without a theme, so both the colours and the notices go.
    const next = run(before, returnContext('camp'))
    expect([next.context.theme, next.notifications]).toEqual([null, []])
  })

  it('takes over only what an update of the user brings', () => {
    const { user } = run(
      { context: { site, theme: null }, user: { ...defaultState.user, mobile: '0123' } },
      {
        type: 'USER_CONTEXT_UPDATE_ACCEPTED',
        mobile: '',
        preferredLocation: { id: 'l', name: 'Room 1', title: 'House A, Room 1' },
      },
    )
    expect(user.mobile).toBe('0123')
    // The update names no site for the place. The reducer adds the one from the context, which is
    // why this test starts with a site.
    expect(user.preferredLocation).toMatchObject({ name: 'Room 1', site: { id: 'campus' } })
  })

  it('says which legal documents wait for the user, once documents and consents are known', () => {
    // The first two share a type, which shows that the earlier one in the list counts, `terms-2`.
    // There is no privacy policy, so its flag becomes null later on.
    const documents = [
      { id: 'terms-2', type: { value: 224960000 } },
      { id: 'terms-1', type: { value: 224960000 } },
      { id: 'sale', type: { value: 224960002 } },
    ] satisfies LegalDocument[]
    const returned: CoreAction = {
      type: 'ALL_LEGAL_DOCUMENTS_RETURNED',
      documents,
      fetchedAt: new Date(),
    }
    const fetched = run({}, returned)
    // Until the acknowledgements are known the flag stays undefined. That differs from null, where
    // no such document exists, and from false, where nothing is left to acknowledge.
    expect(fetched.access.termsOfUseToAcknowledge).toBeUndefined()

    // An empty list is an answer too: the user has agreed to nothing, so the flags now hold the
    // ids of the documents.
    const known = run(fetched, { type: 'ACKNOWLEDGMENTS_RETURNED', acknowledgements: [] })
    expect(known.access).toEqual({
      termsOfUseToAcknowledge: 'terms-2',
      privacyPolicyToAcknowledge: null,
      termsOfSaleToAcknowledge: 'sale',
    })

    const accepted: CoreAction = {
      type: 'ACKNOWLEDGMENT_ACCEPTED',
      documentId: 'terms-2',
      documentTypeCode: 224960000,
      acknowledgedOn: '2023-2-5',
    }
    // Accepted twice, as a repeated answer would do; the second one must not add another entry.
    const next = run(known, accepted, accepted)
    expect(next.access.termsOfUseToAcknowledge).toBe(false)
    expect(next.user.acknowledgements).toEqual([
      { documentId: 'terms-2', type: { value: 224960000 }, acknowledgedOn: '2023-2-5' },
    ])
  })

  it('keeps of the services the options that have a code', () => {
    const navigation = { name: 'Menu', isEnabled: true, orderIndex: 1 }
    const { services } = run(
      {},
      {
        type: 'AVAILABLE_SERVICES_DEFINED',
        services: [
          {
            id: '1',
            name: 'Food.Menus',
            navigation,
            setupOptions: [
              { name: 'module', code: ' module ', value: ' Menus ' },
              { name: 'empty', code: ' ', value: 'x' },
              { name: 'unset', code: 'unset' },
              { name: 'off', code: 'off', value: null },
            ],
          },
          { id: '2', name: 'Faq', navigation },
        ],
      },
    )
    // Codes and values lose the blanks around them, and the option whose code is only blanks is
    // gone. A null value stays null, and the service without options gets no empty list.
    expect(services.list).toEqual([
      {
        id: '1',
        name: 'Food.Menus',
        navigation,
        setupOptions: [
          { name: 'module', code: 'module', value: 'Menus' },
          { name: 'unset', code: 'unset' },
          { name: 'off', code: 'off', value: null },
        ],
      },
      { id: '2', name: 'Faq', navigation },
    ])
  })

  it('links notifications, and brings back the one that could not be closed', () => {
    // Both carry an event id, so that only the service id can make the difference in how they are
    // linked.
    const create = (id: string, serviceId: string) =>
      ({ id, serviceId, eventId: 'party' }) as InAppNotification
    // Posting alone takes the notification off the list, before the back end has answered.
    const closing = run(
      {},
      { type: 'NOTIFICATIONS_RETURNED', list: [create('a', 'Events'), create('b', 'News')] },
      { type: 'CLOSE_NOTIFICATION_POSTING', notificationId: 'a' },
    )
    // `News` gets no link from its event id: the entry equals the one that went in.
    expect(closing.notifications).toEqual([create('b', 'News')])

    const failure: CoreAction = { type: 'CLOSE_NOTIFICATION_FAILED', notificationId: 'a' }
    const failed = run(closing, failure)
    // The one that failed comes back at the front, still with the link that it got from the
    // service id `Events`.
    expect(failed.notifications[0]).toMatchObject({ objectId: 'party', linkedEntity: 'Event' })
    // The other one is still on its way.
    const both = run(closing, { type: 'CLOSE_NOTIFICATION_POSTING', notificationId: 'b' }, failure)
    // `toMatchObject` compares the length of lists too, so this also shows that `b` stays away: a
    // failure restores only the notification it names.
    expect(both.notifications).toMatchObject([{ id: 'a' }])

    const posted: CoreAction = {
      type: 'CLOSE_NOTIFICATION_POSTED',
      notificationId: 'a',
      lastNotificationClose: 1,
    }
    // Once the closing is confirmed, a late failure finds nothing to bring back.
    const closed = run(closing, posted, failure)
    expect(closed.notifications).toEqual([create('b', 'News')])
  })
})

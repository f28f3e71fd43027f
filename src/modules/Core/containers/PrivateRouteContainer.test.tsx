/*
 * Checks when the guard around private pages redirects: new legal documents have to wait for the
 * next navigation, and a link opened too early is remembered until the user has a contract and a
 * site. `signIn` prepares a user who has nothing left to acknowledge, and each test then changes
 * the store or the address.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { Route, Switch } from 'wouter'
import { fakeBackEnd } from '@/helpers/fetch/fakeBackEnd'
import { legalDocTypeNamesToCodeMap as codes } from '@/helpers/legal/legalDocType'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { returnUserContext } from '../api/returnUserContext'
import { signInForTest } from '../helpers/signInForTest'
import { userContext } from '../mockResponse/userContext'
import type { UserContext } from '../types/UserContext'
import { PrivateRouteContainer } from './PrivateRouteContainer'

/**
 * Publishes both kinds of document under one id; an id that differs from the acknowledged one
 * makes them new to the user.
 */
const publish = (id: string) =>
  store.dispatch({
    type: 'ALL_LEGAL_DOCUMENTS_RETURNED',
    documents: [codes.terms_of_use, codes.privacy_policy].map(value => ({ id, type: { value } })),
    fetchedAt: new Date(),
  })

const signIn = async (context: UserContext = userContext) => {
  fakeBackEnd({})
  await signInForTest()
  await store.dispatch(returnUserContext(context))
  // Consents to the document `first`, which is published right after, so the tests start with no
  // open consent.
  const consent = { documentId: 'first', type: { value: 0 }, acknowledgedOn: '' }
  store.dispatch({ type: 'ACKNOWLEDGMENTS_RETURNED', acknowledgements: [consent] })
  publish('first')
}

test('new documents wait for the next page: somebody may be typing', async () => {
  await signIn()
  appHistory.replace('/feedback/describe')
  await renderWithStore(
    <PrivateRouteContainer>
      <input aria-label="Comment" />
    </PrivateRouteContainer>,
  )
  const comment = page.getByLabelText('Comment')
  await comment.fill('A long story')
  // Publishing while the field is in use must not unmount it; the second `fill` would fail on a
  // page that has been replaced.
  publish('second')
  await comment.fill('A long story, continued')

  appHistory.push('/feedback/confirm')
  await expect.poll(() => appHistory.location.pathname).toBe('/access/legal')
})

test.for([
  ['a site', '/sites', { site: null }],
  ['a contract', '/onboarding', { site: null, contract: null }],
] as const)(
  'who opens a link before they have %s goes on to it as soon as they have one',
  async ([, step, missing]) => {
    // Overrides the full context with nulls, so the user lacks a site, or both site and contract.
    await signIn({ ...userContext, ...missing })
    // The query belongs to the remembered link and must survive the detour.
    appHistory.replace('/order?table=7')
    const getPath = () => appHistory.location.pathname + appHistory.location.search
    await renderWithStore(
      <Switch>
        <Route path="/onboarding">Welcome</Route>
        <Route>
          <PrivateRouteContainer>A page</PrivateRouteContainer>
        </Route>
      </Switch>,
    )
    await expect.poll(getPath).toBe(step)
    appHistory.push('/account')
    await store.dispatch(returnUserContext(userContext))
    // Getting a site and contract does not by itself pull the user away from the account page. The
    // next visit to the home page leads to the link.
    expect(getPath()).toBe('/account')
    appHistory.push('/home')
    await expect.poll(getPath).toBe('/order?table=7')
  },
)

import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd, status } from '@/helpers/fetch/fakeBackEnd'
import { legalDocTypeNamesToCodeMap as codes } from '@/helpers/legal/legalDocType'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { returnUserContext } from '../api/returnUserContext'
import { signInForTest } from '../helpers/signInForTest'
import { userContext } from '../mockResponse/userContext'
import { PrivateRouteContainer } from './PrivateRouteContainer'

/** Has nothing left to do before the page. */
const makeReady = () => {
  const documents = [codes.terms_of_use, codes.privacy_policy].map(value => ({
    id: `${value}`,
    type: { value },
  }))
  const acknowledgements = documents.map(({ id: documentId, type }) => ({
    documentId,
    type,
    acknowledgedOn: '',
  }))
  store.dispatch(returnUserContext(userContext))
  store.dispatch({ type: 'ACKNOWLEDGMENTS_RETURNED', acknowledgements })
  store.dispatch({
    type: 'ALL_LEGAL_DOCUMENTS_RETURNED',
    documents,
    fetchedAt: new Date(),
  })
}

test('what was typed stays while the sign-in is renewed, and goes when it has ended', async () => {
  await signInForTest()
  makeReady()
  let refuse = () => {}
  const renew = () =>
    new Promise<Response>(resolve => {
      refuse = () => resolve(status(400)())
    })
  const calls = fakeBackEnd({ 'POST /v2/oauth/token': renew })
  appHistory.replace('/feedback/describe')
  await renderWithStore(
    <PrivateRouteContainer>
      <input aria-label="Comment" />
    </PrivateRouteContainer>,
  )
  const comment = page.getByLabelText('Comment')
  await comment.fill('A long story')

  localStorage.setItem('accessTokenValidTill', '0')
  appHistory.push('/feedback/confirm')
  await expect.poll(() => calls).toHaveLength(1)
  await expect.element(comment).toHaveValue('A long story')

  refuse()
  await expect.poll(() => appHistory.location.pathname).toBe('/access/login')
})

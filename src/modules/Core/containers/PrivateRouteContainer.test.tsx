import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { fakeBackEnd } from '@/helpers/fetch/fakeBackEnd'
import { legalDocTypeNamesToCodeMap as codes } from '@/helpers/legal/legalDocType'
import { appHistory } from '@/helpers/navigation/appHistory'
import { renderWithStore } from '@/helpers/store/renderWithStore'
import { store } from '@/helpers/store/store'
import { returnUserContext } from '../api/returnUserContext'
import { signInForTest } from '../helpers/signInForTest'
import { userContext } from '../mockResponse/userContext'
import { PrivateRouteContainer } from './PrivateRouteContainer'

const publish = (id: string) =>
  store.dispatch({
    type: 'ALL_LEGAL_DOCUMENTS_RETURNED',
    documents: [codes.terms_of_use, codes.privacy_policy].map(value => ({ id, type: { value } })),
    fetchedAt: new Date(),
  })

test('new documents wait for the next page: somebody may be typing', async () => {
  fakeBackEnd({})
  await signInForTest()
  await store.dispatch(returnUserContext(userContext))
  const consent = { documentId: 'first', type: { value: 0 }, acknowledgedOn: '' }
  store.dispatch({ type: 'ACKNOWLEDGMENTS_RETURNED', acknowledgements: [consent] })
  publish('first')
  appHistory.replace('/feedback/describe')
  await renderWithStore(
    <PrivateRouteContainer>
      <input aria-label="Comment" />
    </PrivateRouteContainer>,
  )
  const comment = page.getByLabelText('Comment')
  await comment.fill('A long story')
  publish('second')
  await comment.fill('A long story, continued')

  appHistory.push('/feedback/confirm')
  await expect.poll(() => appHistory.location.pathname).toBe('/access/legal')
})

import { expect, test } from 'vitest'
import { type LegalDocType, legalDocTypeNamesToCodeMap } from '@/helpers/legal/legalDocType'
import { defaultState } from '../../reducers/defaultState'
import { selectDocument } from './selectDocument'

const typeOf = (type: LegalDocType) => ({ value: legalDocTypeNamesToCodeMap[type] })
const agreedTo = (documentId: string, acknowledgedOn: string) => ({
  documentId,
  acknowledgedOn,
  type: typeOf('terms_of_use'),
})

const state = {
  ...defaultState,
  access: { termsOfUseToAcknowledge: 'terms', privacyPolicyToAcknowledge: 'policy 1' },
  legalDocs: {
    detailed: {},
    list: [
      { id: 'terms', type: typeOf('terms_of_use') },
      { id: 'policy 1', type: typeOf('privacy_policy') },
      { id: 'policy 2', type: typeOf('privacy_policy') },
      { id: 'sales', type: typeOf('terms_of_sales') },
    ],
  },
  user: {
    ...defaultState.user,
    acknowledgements: [
      agreedTo('terms of May', '2024-5-1'),
      agreedTo('terms of October', '2024-10-2'),
      agreedTo('terms of June', '2024-06-30T09:00:00Z'),
    ],
  },
}

test.for<[type: LegalDocType, version: string, isNative: boolean, id?: string, asks?: boolean]>([
  ['terms_of_use', 'current', false, 'terms'],
  ['terms_of_use', 'acknowledged', false, 'terms of October'],
  ['terms_of_use', 'current', true, 'terms', true],
  ['terms_of_use', 'acknowledged', true, 'terms'],
  // The one that waits, though another one comes later.
  ['privacy_policy', 'current', false, 'policy 1', true],
  ['privacy_policy', 'acknowledged', false, 'policy 2'],
  ['terms_of_sales', 'acknowledged', false, 'sales'],
  ['imprint', 'current', false, undefined],
])('%s, %s, on a phone: %s', ([type, version, isNative, id, shouldAcknowledge = false]) => {
  expect(selectDocument(state, { type, version, isNative })).toEqual({ id, shouldAcknowledge })
})

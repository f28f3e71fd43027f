/*
 * Tells the back end that a legal document was acknowledged, and notes it in the store once a 202
 * comes back. The type code is sent neither in the query nor in the body: it travels along for the
 * store's action alone.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'

interface Consent {
  documentId: string
  documentTypeCode: number
  acknowledgedOn?: string
}

/** In the back end's form: without leading zeros. */
const getToday = () => {
  // Months count from zero, hence the 1 added: the fifth of March ends in "3-5", not "03-05".
  const today = new Date()
  return [today.getFullYear(), today.getMonth() + 1, today.getDate()].join('-')
}

export const acknowledgeLegalDoc = createApiAction<Consent>({
  argConfig: {
    documentId: { toQueryString: true, toBody: true },
    documentTypeCode: {},
    acknowledgedOn: { toBody: true, defaultValue: getToday },
  },
  preRequest: mainApi('POST', '/v3/legaldocuments/acknowledgements'),
  then: {
    // The default stands here again so that the action carries a day even if the caller gave none.
    202: (_, dispatch, { documentId, documentTypeCode, acknowledgedOn = getToday() }) =>
      dispatch({ type: 'ACKNOWLEDGMENT_ACCEPTED', documentId, documentTypeCode, acknowledgedOn }),
    other: failWith('Error acknowledging legal document'),
  },
  mock: mockResponse.acknowledgeLegalDoc,
})

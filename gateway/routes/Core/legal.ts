/*
 * Serves the legal documents, the contents of one by id, and the acknowledgements a user has
 * given. Acknowledging a document appends to the list on the user, which the GET route then
 * returns as it stands.
 */
import {
  imprint,
  legalDocumentContents,
  legalDocuments,
} from '@/modules/Core/mockResponse/legalDocuments'
import { Fault } from '../../Fault.ts'
import { reply } from '../../Reply.ts'
import { route } from '../../route.ts'

/** Where the service has not started yet. */
const geographyWithoutDocuments = 'ME'

export const routes = [
  route('GET /v3/legaldocuments', {
    token: true,
    query: { geoCode: String, 'languageCode?': String },
    answer: ({ query }) => ({
      documents: query.geoCode === geographyWithoutDocuments ? [] : [...legalDocuments, imprint],
    }),
  }),

  route('GET /v3/legaldocuments/acknowledgements', {
    token: true,
    answer: ({ user }) => ({ acknowledgements: user.acknowledgements }),
  }),

  route('POST /v3/legaldocuments/acknowledgements', {
    token: true,
    query: { documentId: String },
    body: { documentId: String, acknowledgedOn: String },
    answer: ({ user, query, body }) => {
      const document = legalDocuments.find(({ id }) => id === body.documentId)
      if (!document) return reply(404)
      if (query.documentId !== body.documentId) throw new Fault('Two different documentIds')
      // Month and day may have one digit or two, so 2030-3-7 passes, while 2030-03-07T10:00 does
      // not.
      if (!/^\d{4}-\d{1,2}-\d{1,2}$/.test(body.acknowledgedOn)) {
        throw new Fault('acknowledgedOn is no day')
      }
      // The type comes from the stored document, not from the request. Acknowledging the same
      // document twice adds two entries.
      user.acknowledgements.push({ ...body, type: document.type })
      return reply(202, {})
    },
  }),

  route('GET /v3/legaldocuments/:id', {
    token: true,
    answer: ({ path }) => legalDocumentContents.find(({ id }) => id === path.id) ?? reply(404),
  }),
]

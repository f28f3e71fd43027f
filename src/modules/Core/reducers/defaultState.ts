/*
 * The state before anything has been fetched. `legalDocs.list` and `user.acknowledgements` are
 * left out rather than empty, since an empty list would count as an answer.
 */
import type { CoreState } from '../types/CoreState'

export const defaultState: CoreState = {
  access: {},
  context: { theme: null, site: null },
  legalDocs: { detailed: {} },
  errors: {},
  notifications: [],
  unclosedNotifications: [],
  services: { list: [] },
  sites: { list: [] },
  user: {
    contract: null,
    preferredLanguage: { id: '4bba9048-623f-4d2f-aa81-64da7fac16a4', languageCode: 'en-US' },
    theme: null,
    username: null,
  },
}

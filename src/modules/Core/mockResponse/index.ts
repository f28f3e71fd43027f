/*
 * Maps the names of requests to canned answers, each made by `createMockResponse` from a status
 * and an async function that yields the body. The sample modules are reached through `import()`
 * inside those functions, so none of them is loaded along with this table, and each is evaluated
 * once, however often it is asked for. Fixed samples are therefore the same object at each call,
 * whereas the notifications come from a function that builds them anew.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

/**
 * For requests that are accepted with 202 and have no body to read.
 */
const none = async () => undefined
/**
 * Unlike `none` this yields an object, a new one per call, so that a caller can read fields of it.
 */
const nothing = async () => ({})
/**
 * The body is a list with a single picture, and both image requests share it.
 */
const picture = async () => [(await import('./picture')).picture]
/**
 * Signing in and refreshing yield the same registered user's token; a guest gets `guestToken`.
 */
const login = async () => (await import('./tokens')).registeredUserToken

/** What a mock-data build answers; the sample data are loaded only when they are read. */
export const mockResponse = {
  getPublicSites: createMockResponse(200, async () => ({ sites: (await import('./sites')).sites })),
  getGeographies: createMockResponse(200, async () => (await import('./geographies')).geographies),
  getSiteByCode: createMockResponse(200, async () => (await import('./identity')).siteCodeMatch),
  register: createMockResponse(202, none),
  convertGuestToRegisteredUsers: createMockResponse(202, none),
  registerGuestUser: createMockResponse(200, async () => (await import('./tokens')).guestToken),
  login: createMockResponse(200, login),
  migrateOldZarnUser: createMockResponse(
    200,
    async () => (await import('./identity')).migrationResult,
  ),
  refreshAccessToken: createMockResponse(200, login),
  getIdentityContext: createMockResponse(
    200,
    async () => (await import('./identity')).identityContext,
  ),
  getUserContext: createMockResponse(200, async () => (await import('./userContext')).userContext),
  updateUserContext: createMockResponse(202, none),
  getAcknowledgements: createMockResponse(200, async () => ({ acknowledgements: [] })),
  acknowledgeLegalDoc: createMockResponse(202, nothing, 1),
  getAllLegalDocuments: createMockResponse(200, async () => ({
    documents: (await import('./legalDocuments')).legalDocuments,
  })),
  getOneLegalDocument: createMockResponse(
    200,
    async () => (await import('./legalDocuments')).privacyPolicyContent,
  ),
  updateCommunicationPreferences: createMockResponse(202, none),
  getAvailableServices: createMockResponse(200, async () => ({
    availableServices: (await import('./services')).getServices('rivage-campus'),
  })),
  getTheme: createMockResponse(200, async () => (await import('./themes')).riverTheme),
  getImage: createMockResponse(200, picture),
  getNotifications: createMockResponse(200, async () =>
    (await import('./notifications')).createNotifications(),
  ),
  closeNotification: createMockResponse(202, nothing),
  downloadImage: createMockResponse(200, picture),
  deleteAccount: createMockResponse(200, nothing),
  'email-exists': createMockResponse(200, nothing),
  sendSupportEmail: createMockResponse(202, nothing),
  sendForbiddenEmail: createMockResponse(202, nothing),
  resetEmail: createMockResponse(202, nothing),
}

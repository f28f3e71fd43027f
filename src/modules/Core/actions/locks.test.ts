/*
 * Checks that the actions with a lock in the Core state set it at once and release it when their
 * request fails. A table holds one call for each `CoreLock`, and every call meets two kinds of
 * failure. Each case dispatches its call, looks at the locks while the request is under way, waits
 * for the end and looks again.
 */
import { beforeEach, expect, test } from 'vitest'
import { fakeBackEnd, status } from '@/helpers/fetch/fakeBackEnd'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { acknowledgeLegalDoc } from '../api/acknowledgeLegalDoc'
import { getSiteByCode } from '../api/getSiteByCode'
import { getUserContext } from '../api/getUserContext'
import { updateUserContext } from '../api/updateUserContext'
import { signInForTest } from '../helpers/signInForTest'
import type { CoreLock } from '../types/CoreLocks'
import { closeNotification } from './closeNotification'
import { convertGuestToRegisteredUsers } from './convertGuestToRegisteredUsers'
import { deleteAccount } from './deleteAccount'
import { getAcknowledgements } from './getAcknowledgements'
import { getAllLegalDocuments } from './getAllLegalDocuments'
import { getIdentityContext } from './getIdentityContext'
import { getNotificationsRequest } from './getNotificationsRequest'
import { getOneLegalDocument } from './getOneLegalDocument'
import { getPublicSites } from './getPublicSites'
import { login } from './login'
import { migrateOldZarnUser } from './migrateOldZarnUser'
import { register } from './register'
import { registerGuestUser } from './registerGuestUser'
import { resetEmail } from './resetEmail'
import { sendForbiddenEmail } from './sendForbiddenEmail'
import { sendSupportEmail } from './sendSupportEmail'
import { updateSiteAndContract } from './updateSiteAndContract'

// The cases share one store and compare the whole `locks` object, so no lock of an earlier case
// may be left in it.
beforeEach(signInForTest)

const email = 'ada@site.example'
const newUser = { email, firstName: 'Ada', lastName: 'Byron', password: 'secret' }

/**
 * The `Record` type makes the type checker ask for an entry when `CoreLock` gets a new member. A
 * key must be the lock's name in the state, which is not always that of the action. The entries
 * are functions, so that an action is created only when its case runs.
 */
const calls: Record<CoreLock, () => AsyncAction<unknown>> = {
  acknowledgmentAccept: () => acknowledgeLegalDoc({ documentId: 'd', documentTypeCode: 1 }),
  closeNotification: () => closeNotification({ notificationId: 'n' }),
  convertingGuestToRegisteredUser: () => convertGuestToRegisteredUsers(newUser),
  deleteAccount: deleteAccount,
  getAcknowledgements: getAcknowledgements,
  getAllLegalDocuments: getAllLegalDocuments,
  getIdentityContext: () => getIdentityContext({ username: email }),
  getNotifications: getNotificationsRequest,
  getOneLegalDocument: () => getOneLegalDocument({ id: 'd' }),
  getPublicSites: getPublicSites,
  getUserContext: getUserContext,
  loggingIn: () => login({ username: email, psw: 'secret' }),
  migrateOldZarnUser: () => migrateOldZarnUser({ email, password: 'secret' }),
  // The lock is named after the step, not after the action that takes it.
  onboarding: () => updateSiteAndContract({ siteId: 's' }),
  register: () => register(newUser),
  registerGuestUser: registerGuestUser,
  registrationContractAndSite: () => getSiteByCode({ code: 'c' }),
  resetEmail: () => resetEmail({ id: 'i', securityCode: 'c', password: 'secret' }),
  sendForgottenEmail: () => sendForbiddenEmail({ email }),
  sendSupportEmail: () => sendSupportEmail({ email, fullName: 'Ada' }),
  updateUserContext: () => updateUserContext({ mobile: '1' }),
}

/**
 * `fetch` rejects with a `TypeError` when no answer comes, so the second failure has no status to
 * go by.
 */
const failures = { 'a refusal': status(500), 'no answer': () => Promise.reject(new TypeError()) }

// Pairs every call with every failure: 21 calls and 2 failures make 42 cases.
test.for(
  Object.entries(calls).flatMap(([lock, call]) =>
    Object.entries(failures).map(([failure, answer]) => ({ lock, call, failure, answer })),
  ),
)('$lock ends with $failure', async ({ lock, call, answer }) => {
  // With no answers listed by path, `answer` meets whatever the call asks for.
  fakeBackEnd({}, answer)
  // Not awaited yet, as the lock has to be seen while the request is still running.
  const running = store.dispatch(call())
  // Comparing the whole object also catches a call that sets a second lock.
  expect(store.getState().Core.locks).toEqual({ [lock]: true })
  await running
  // A released lock stays in the state as `false`; it is not removed.
  expect(store.getState().Core.locks).toEqual({ [lock]: false })
})

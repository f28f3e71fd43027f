/*
 * Runs every action through all partial reducers in turn, each taking the full state that the one
 * before returned. Order therefore counts: the legal documents, for instance, see the user as
 * `userReducer` left it.
 */
import type { CoreAction } from '../types/CoreAction'
import type { CoreState } from '../types/CoreState'
import { defaultState } from './defaultState'
import { legalDocumentsReducer } from './legalDocumentsReducer'
import { notificationsReducer } from './notificationsReducer'
import { servicesReducer } from './servicesReducer'
import { sessionReducer } from './sessionReducer'
import { userReducer } from './userReducer'

const reducers = [
  sessionReducer,
  userReducer,
  servicesReducer,
  legalDocumentsReducer,
  notificationsReducer,
]

export const coreReducer = (state = defaultState, action: CoreAction): CoreState =>
  reducers.reduce((next, reduce) => reduce(next, action), state)

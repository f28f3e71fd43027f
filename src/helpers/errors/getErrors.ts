/*
 * Turns error codes into labelled texts, one for each code and in the same order, duplicates
 * included. A code outside the table gets the generic text. An empty list gives undefined instead
 * of an empty list, so callers can test the result itself.
 */
import type { Label } from '@/helpers/languages/types'
import { getOwn } from '@/helpers/records/getOwn'
import { APP_ERRORS } from './appErrors'
import { PERMISSION_ERRORS } from './permissionErrors'

const keys = {
  [APP_ERRORS.INDEX_DB_SUPPORT]: 'Ref: Missing IndexDb support',
  [APP_ERRORS.NOT_FOUND]: 'Ref: Resource not found',
  [PERMISSION_ERRORS.SITE_HIDDEN]: 'Ref: Permission denied - SITE_HIDDEN',
  [PERMISSION_ERRORS.CONTRACT_DIFFERENT]: 'Ref: Permission denied - CONTRACT_DIFFERENT',
} as const

type ErrorKey = (typeof keys)[keyof typeof keys] | 'Ref: Generic Error Body'

/** What the error codes of start-up and pages mean to the user; nothing without any. */
export const getErrors = (codes: string[], label: Label<ErrorKey>) => {
  if (!codes.length) return
  return codes.map(code => label(getOwn<ErrorKey>(keys, code) ?? 'Ref: Generic Error Body'))
}

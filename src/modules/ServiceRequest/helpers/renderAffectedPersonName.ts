/*
 * Describes a person in one line, leaving out what is missing. The mark comes last, where markYou
 * looks for it.
 */
import type { Label } from '@/helpers/languages/types'
import { getFullName } from './getFullName'

interface Person {
  firstName?: string
  lastName?: string
  email?: string
  isCurrentUser?: boolean
}

/** "Ada Lovelace (ada@site.example) (you)" */
export const renderAffectedPersonName = (
  { email, isCurrentUser, ...person }: Person,
  label: Label<'Ref: you pronoun'>,
) =>
  [getFullName(person), email && `(${email})`, isCurrentUser && label('Ref: you pronoun')]
    .filter(Boolean)
    .join(' ')

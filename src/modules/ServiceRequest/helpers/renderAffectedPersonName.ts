import type { Label } from '@/helpers/languages/types'

interface Person {
  firstName?: string
  lastName?: string
  email?: string
  isCurrentUser?: boolean
}

/** "Ada Lovelace (ada@site.example) (you)" */
export const renderAffectedPersonName = (
  { firstName, lastName, email, isCurrentUser }: Person,
  label: Label<'Ref: you pronoun'>,
) =>
  [firstName, lastName, email && `(${email})`, isCurrentUser && label('Ref: you pronoun')]
    .filter(Boolean)
    .join(' ')

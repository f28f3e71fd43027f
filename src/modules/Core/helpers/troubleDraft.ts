import { session } from '@/helpers/tokens/session'

type Values = Record<string, string>

interface Draft {
  values: Values
  writtenAt: number
  /** Changes with each user. */
  sessionId: number
}

const tenMinutes = 600_000

let draft: Draft | undefined

/**
 * What somebody has written who can't log in. Others may use the device next: only the page has it,
 * until it is sent, somebody signs in, or nobody has come back for ten minutes.
 */
export const troubleDraft = {
  keep: (values: Values) => {
    draft = { values, writtenAt: Date.now(), sessionId: session.id }
  },
  read: () => {
    const isOpen = draft?.sessionId === session.id && Date.now() - draft.writtenAt < tenMinutes
    if (!isOpen) troubleDraft.forget()
    return draft?.values
  },
  forget: () => {
    draft = undefined
  },
}

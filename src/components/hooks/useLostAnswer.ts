import { useEffect } from 'react'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { runningCalls } from '@/helpers/fetch/runningCalls'
import { appHistory } from '@/helpers/navigation/appHistory'
import { personalStorage } from '@/helpers/persistence/personalStorage'
import { storeText } from '@/helpers/persistence/storeText'

const key = 'sending'
/** The form that was sending when the window was loaded anew. */
let lostForm = sessionStorage.getItem(key)

const forget = () => {
  lostForm = null
  sessionStorage.removeItem(key)
}

/** Whoever leaves the form doesn't take the answer along: it is awaited on any page. */
const forgetAfterCalls = () => {
  if (!runningCalls.areAny()) return forget()
  const stop = runningCalls.subscribe(() => {
    if (runningCalls.areAny()) return
    stop()
    forget()
  })
}

interface FormTraits {
  /** For a form that has several addresses. */
  name?: string
  /** It can be sent twice without harm. */
  isRepeatable?: boolean
  /** The page itself finds out, or has, what became of it. */
  isSettled?: boolean
}

/**
 * A reload that comes while a form is being sent takes the answer along: then the form says that
 * what was written may have arrived.
 */
export const useLostAnswer = (
  isSending: boolean,
  { name, isRepeatable, isSettled }: FormTraits = {},
) =>
  useEffect(() => {
    // The next user of this window has sent nothing.
    const form = personalStorage.getKey(name ?? appHistory.location.pathname)
    if (isSending) {
      forget()
      storeText(sessionStorage, key, form)
      return forgetAfterCalls
    }
    if (isSettled || lostForm !== form) return
    forget()
    tellFailure({ mayHaveArrived: true, isRepeatable })
  }, [isSending, name, isRepeatable, isSettled])

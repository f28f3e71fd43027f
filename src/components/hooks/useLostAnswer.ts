import { useEffect } from 'react'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { appHistory } from '@/helpers/navigation/appHistory'

const key = 'sending'

/**
 * A reload that comes while a form is being sent takes the answer along: then the form says that
 * what was written may have arrived.
 */
export const useLostAnswer = (isSending: boolean) =>
  useEffect(() => {
    const { pathname } = appHistory.location
    if (isSending) {
      sessionStorage.setItem(key, pathname)
      // A page that is loaded anew has no time for this.
      return () => sessionStorage.removeItem(key)
    }
    if (sessionStorage.getItem(key) !== pathname) return
    sessionStorage.removeItem(key)
    tellFailure({ mayHaveArrived: true })
  }, [isSending])

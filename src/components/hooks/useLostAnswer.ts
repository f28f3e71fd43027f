import { useEffect } from 'react'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { appHistory } from '@/helpers/navigation/appHistory'

const key = 'sending'

/**
 * For a form whose text outlives a reload. One that comes while it is being sent takes the answer
 * along: then the form says that what stands there again may have arrived.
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

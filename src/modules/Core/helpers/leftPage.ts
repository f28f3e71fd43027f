import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { appHistory } from '@/helpers/navigation/appHistory'
import { storeText } from '@/helpers/persistence/storeText'
import { getStoredExpiry } from '@/helpers/tokens/storedExpiry'

const key = 'leftPage'
const { RETURN_URL } = LOGIN_STORAGE_KEYS

/** The page on which a sign-in has ended by itself: it is for its owner alone. */
export const leftPage = {
  /** To be called while the tokens are still there. */
  note: (owner: string) => {
    // A sign-in that had ended before says nothing about who has opened this window.
    if (getStoredExpiry() < performance.timeOrigin) return
    const { pathname, search } = appHistory.location
    storeText(sessionStorage, key, JSON.stringify([owner, pathname + search]))
  },
  /** Has somebody else who signs in start at home. */
  closeTo: (user: string) => {
    const [owner, url] = JSON.parse(sessionStorage.getItem(key) ?? '[]')
    sessionStorage.removeItem(key)
    if (owner === user || url !== sessionStorage.getItem(RETURN_URL)) return
    storeText(sessionStorage, RETURN_URL, '/')
  },
}

import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getUserId } from '@/helpers/persistence/getUserId'
import { storeText } from '@/helpers/persistence/storeText'
import { store } from '@/helpers/store/store'

const key = 'leftPage'
const { RETURN_URL } = LOGIN_STORAGE_KEYS

/** The page on which a sign-in has ended by itself: it is for its owner alone. */
export const leftPage = {
  note: () => {
    const { pathname, search } = appHistory.location
    storeText(sessionStorage, key, JSON.stringify([getUserId(store.getState()), pathname + search]))
  },
  /** Has somebody else who signs in start at home. */
  closeTo: (user: string) => {
    const [owner, url] = JSON.parse(sessionStorage.getItem(key) ?? '[]')
    sessionStorage.removeItem(key)
    if (owner === user || url !== sessionStorage.getItem(RETURN_URL)) return
    storeText(sessionStorage, RETURN_URL, '/')
  },
}

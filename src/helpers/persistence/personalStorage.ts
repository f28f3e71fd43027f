import { store } from '@/helpers/store/store'
import { getSurvivorsKey } from './getSurvivorsKey'
import { storeText } from './storeText'

const getKey = (name: string) => getSurvivorsKey(name, store.getState().Core.user.contactId)

/** No key tells whose it is, so each user has a list of theirs. */
const getKeys = (): string[] => JSON.parse(localStorage.getItem(getKey('keys')) ?? '[]')

/** What each user of the device has chosen for themselves, which also outlives a logout. */
export const personalStorage = {
  getKey,
  /** What stands under the bare name is nobody's: it holds for those who have chosen nothing. */
  getItem: (name: string) => localStorage.getItem(getKey(name)) ?? localStorage.getItem(name),
  setItem: (name: string, value: string) => {
    const key = getKey(name)
    const keys = new Set([...getKeys(), key])
    storeText(localStorage, getKey('keys'), JSON.stringify([...keys]))
    storeText(localStorage, key, value)
  },
  /** For an account that is gone. */
  clear: () => {
    for (const key of [...getKeys(), getKey('keys')]) localStorage.removeItem(key)
  },
}

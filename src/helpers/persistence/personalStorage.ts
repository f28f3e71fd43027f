import { store } from '@/helpers/store/store'
import { getSurvivorsKey } from './getSurvivorsKey'
import { storeText } from './storeText'

const getKey = (name: string) => getSurvivorsKey(name, store.getState().Core.user.contactId)

/** No key tells whose it is, so each user has a list of theirs. */
const getKeys = (): string[] => JSON.parse(localStorage.getItem(getKey('keys')) ?? '[]')

const listKey = (key: string) => {
  const keys = getKeys()
  if (!keys.includes(key)) {
    storeText(localStorage, getKey('keys'), JSON.stringify([...keys, key]))
  }
}

const readOwn = (name: string) => {
  const key = getKey(name)
  const value = localStorage.getItem(key)
  // Earlier versions had no list.
  if (value !== null) listKey(key)
  return value
}

/** What each user of the device has chosen for themselves, which also outlives a logout. */
export const personalStorage = {
  getKey,
  /** Earlier versions kept one choice for all: it holds for those who have none of their own. */
  getItem: (name: string) => readOwn(name) ?? localStorage.getItem(name),
  setItem: (name: string, value: string) => {
    const key = getKey(name)
    listKey(key)
    storeText(localStorage, key, value)
  },
  /** For an account that is gone. */
  clear: () => {
    for (const key of [...getKeys(), getKey('keys')]) localStorage.removeItem(key)
  },
}

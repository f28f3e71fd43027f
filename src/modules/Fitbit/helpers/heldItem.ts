import { personalStorage } from '@/helpers/persistence/personalStorage'
import { storeText } from '@/helpers/persistence/storeText'

const getOwnerKey = (key: string) => `${key}_owner`

/** What the device holds for one use, while its user is on the way to the consent page and back. */
export const heldItem = {
  keep: (key: string, value: string) => {
    storeText(localStorage, key, value)
    storeText(localStorage, getOwnerKey(key), personalStorage.getKey(key))
  },
  /** Somebody who has signed in since finds nothing. */
  take: (key: string) => {
    const isOwn = localStorage.getItem(getOwnerKey(key)) === personalStorage.getKey(key)
    const value = localStorage.getItem(key) ?? ''
    storeText(localStorage, key, '')
    return isOwn ? value : ''
  },
}

import { storeText } from '@/helpers/persistence/storeText'

/** Reads what the device has kept for one use. */
export const takeItem = (key: string) => {
  const value = localStorage.getItem(key) ?? ''
  storeText(localStorage, key, '')
  return value
}

import { storeText } from '@/helpers/persistence/storeText'

const key = 'sessionEnded'

/** Tells a sign-in that has ended by itself from a logout: its owner may come back. */
export const sessionEnd = {
  /** The account may have been deleted by a try without an answer. */
  note: (isDeleted = false) => storeText(localStorage, key, isDeleted ? 'deleted' : 'true'),
  forget: () => localStorage.removeItem(key),
  /** For when nobody is signed in. Only a logout takes away a token that has run out. */
  isByItself: () => Boolean(localStorage.getItem(key) ?? localStorage.getItem('accessToken')),
  isByDeletion: () => localStorage.getItem(key) === 'deleted',
}

import { storeText } from '@/helpers/persistence/storeText'

const key = 'expectedReturn'
const longestAbsence = 30 * 60_000

/**
 * Whose return from the identity provider this browser waits for. The return address signs
 * people in, so it must work only for those who have set out from here.
 */
export const expectedReturn = {
  remember: (username: string) =>
    storeText(localStorage, key, JSON.stringify({ username, since: Date.now() })),
  /** True once, for the user who has left, while the sign-in can still be under way. */
  take: (username: string) => {
    const { username: expected, since = 0 } = JSON.parse(localStorage.getItem(key) ?? '{}')
    localStorage.removeItem(key)
    return expected === username && Date.now() - since < longestAbsence
  },
}

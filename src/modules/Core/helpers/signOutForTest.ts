import { removeTokens } from '@/helpers/tokens/removeTokens'
import { signInForTest } from './signInForTest'

/** For tests: the texts, and a new store, without anybody who has signed in. */
export const signOutForTest = async () => {
  await signInForTest()
  removeTokens()
}

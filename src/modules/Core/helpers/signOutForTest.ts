import { loadTexts } from '@/helpers/languages/texts'
import { removeTokens } from '@/helpers/tokens/removeTokens'
import { signInForTest } from './signInForTest'

/** For tests: a new store, the texts, and nobody who has signed in. */
export const signOutForTest = async () => {
  await loadTexts('en-US')
  await signInForTest()
  removeTokens()
}

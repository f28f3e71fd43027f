import { saveTokens } from '@/helpers/tokens/saveTokens'
import type { TokenResponse } from '@/helpers/tokens/types'
import { leftPage } from './leftPage'

/** A call whose tokens can't be stored has failed, whatever its status says. */
export const storeTokens = (tokens: TokenResponse, owner?: string) => {
  if (!saveTokens(tokens, owner)) throw new Error('The back end sent no usable tokens')
  if (owner) leftPage.closeTo(owner)
}

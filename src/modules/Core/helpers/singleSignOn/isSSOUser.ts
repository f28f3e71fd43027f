import { IdentityProvider } from '@/helpers/constants/IdentityProvider'
import type { IdentityContext } from '../../types/Identity'

/** Whether somebody signs in through their organisation instead of with a password. */
export const isSSOUser = (identity: Pick<IdentityContext, 'provider'> | null) =>
  identity?.provider === IdentityProvider.NELTS

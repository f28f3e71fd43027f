import { fillPath } from '@/helpers/navigation/fillPath'
import {
  legalGatePath,
  pagePaths,
  pagePathsAvailableWithoutContract,
  pagePathsAvailableWithoutSiteContext,
} from '../../config/pagePaths'
import type { AcknowledgementFlag } from '../../types/CoreState'

export interface SignInState {
  isLoggedIn: boolean
  isGuest: boolean
  termsOfUse: AcknowledgementFlag
  privacyPolicy: AcknowledgementFlag
  contractId: string | undefined
  shouldSelectSite: boolean
}

export interface Visit {
  path: string
  isNative: boolean
  /** Paths that this brand closes to guests. */
  guestRestrictedRoutes: string[]
}

const consentPage = (document_type: string, flag: AcknowledgementFlag) =>
  // Without an id there is no document to show: the gate says so.
  flag ? fillPath(pagePaths.LegalDoc, { document_type, version: 'current' }) : legalGatePath

const getSection = (path: string) => `/${path.split('/')[1]}`

export const needsSite = (path: string) =>
  !pagePathsAvailableWithoutSiteContext.includes(getSection(path))

/**
 * Where somebody has to go before the page that they asked for: nowhere when it may be shown.
 * The order matters: documents come before the contract, the contract before the site.
 */
export const nextStep = (user: SignInState, visit: Visit): string | undefined => {
  const { termsOfUse, privacyPolicy } = user
  const section = getSection(visit.path)
  if (!user.isLoggedIn) return pagePaths.Login
  if (user.isGuest && visit.guestRestrictedRoutes.includes(visit.path)) {
    return pagePaths.GuestRegistration
  }
  if (section === '/legal') return undefined
  if (termsOfUse !== false && privacyPolicy !== false) return legalGatePath
  if (termsOfUse !== false && visit.isNative) return consentPage('terms_of_use', termsOfUse)
  if (privacyPolicy !== false) return consentPage('privacy_policy', privacyPolicy)
  if (!user.contractId && !pagePathsAvailableWithoutContract.includes(section)) {
    return pagePaths.Onboarding
  }
  return user.shouldSelectSite && needsSite(visit.path) ? pagePaths.Sites : undefined
}

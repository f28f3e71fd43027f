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
  /** The page is open already: new documents wait for the next one, as somebody may be typing. */
  isOpen: boolean
  isNative: boolean
  /** Paths that this brand closes to guests. */
  guestRestrictedRoutes: string[]
}

const consentPage = (document_type: string, flag: AcknowledgementFlag) =>
  // Without an id there is no document to show: the gate says so.
  flag ? fillPath(pagePaths.LegalDoc, { document_type, version: 'current' }) : legalGatePath

const consentStep = ({ termsOfUse, privacyPolicy }: SignInState, { isNative }: Visit) => {
  if (termsOfUse !== false && privacyPolicy !== false) return legalGatePath
  if (termsOfUse !== false && isNative) return consentPage('terms_of_use', termsOfUse)
  return privacyPolicy === false ? undefined : consentPage('privacy_policy', privacyPolicy)
}

const getSection = (path: string) => `/${path.split('/')[1]}`

export const needsSite = (path: string) =>
  !pagePathsAvailableWithoutSiteContext.includes(getSection(path))

/**
 * Where somebody has to go before the page that they asked for: nowhere when it may be shown.
 * The order matters: documents come before the contract, the contract before the site.
 */
export const nextStep = (user: SignInState, visit: Visit): string | undefined => {
  const section = getSection(visit.path)
  if (!user.isLoggedIn) return pagePaths.Login
  if (user.isGuest && visit.guestRestrictedRoutes.includes(visit.path)) {
    return pagePaths.GuestRegistration
  }
  if (section === '/legal') return undefined
  const consent = visit.isOpen ? undefined : consentStep(user, visit)
  if (consent) return consent
  if (!user.contractId && !pagePathsAvailableWithoutContract.includes(section)) {
    return pagePaths.Onboarding
  }
  return user.shouldSelectSite && needsSite(visit.path) ? pagePaths.Sites : undefined
}

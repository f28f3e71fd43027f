/*
 * Ties the addresses of the core pages to the files that render them, each behind an `import()`,
 * so that a page's code can be loaded apart from the rest. `Pages` goes through the table in order
 * and wraps each page as its flags say. It tries the services only afterwards, so a row here takes
 * its address before any service can. Rows without a flag get no check from the router, since
 * pages such as login, forgotten password and error have to open without a sign-in.
 */
import type { ComponentType } from 'react'
import { type OnDemand, onDemand } from '@/helpers/modules/onDemand'
import { checkoutPaths } from '@/helpers/modules/paths/checkoutPaths'
import { servicesMenuPath } from '@/helpers/navigation/servicesMenuPath'
import { legalGatePath, pagePaths } from '../../config/pagePaths'

/** What every page of the table may take. */
export interface PageProps {
  /** Of the start-up. */
  errors: string[]
}

/**
 * Order matters where one path begins another, since a route also covers what lies below its path:
 * with `/a` before `/a/b`, the address `/a/b` would open the page of `/a`. The longer path has to
 * come first.
 */
interface PageRoute {
  /**
   * Given without a wildcard, which `Pages` adds, and unique, because it is also the `key` of the
   * route.
   */
  path: string
  /**
   * A component that requires props beyond `PageProps` does not fit here, as every page of the
   * table gets the same ones.
   */
  page: OnDemand<ComponentType<PageProps>>
  /** Only for those who have signed in and done all that comes before. */
  isGuarded?: boolean
  /** Tells what came of something: without the state `isOutcome`, whoever opens it goes home. */
  isOutcome?: boolean
}

/**
 * Has no row in the table below, so an address such as `/home` passes the table and reaches the
 * guarded route for the services in `Pages`.
 */
export const homePage = onDemand(() => import('../../containers/HomePageContainer'))

/** The pages that belong to no service. The first path wins that the address begins with. */
export const pages: PageRoute[] = [
  { path: pagePaths.Login, page: onDemand(() => import('../../containers/LoginPageContainer')) },
  { path: pagePaths.Idp, page: onDemand(() => import('../../containers/IdpLoginPageContainer')) },
  {
    path: pagePaths.ResetPasswordSuccess,
    page: onDemand(() => import('../ResetPasswordSuccess/ResetPasswordSuccess')),
  },
  {
    path: pagePaths.ResetPasswordFailure,
    page: onDemand(() => import('../ResetPasswordFailure/ResetPasswordFailure')),
  },
  {
    path: pagePaths.ResetPassword,
    page: onDemand(() => import('../../containers/ResetPasswordContainer')),
  },
  {
    path: pagePaths.ResetEmailSent,
    page: onDemand(() => import('../../containers/ResetEmailSentContainer')),
  },
  {
    path: pagePaths.PasswordForgotten,
    page: onDemand(() => import('../../containers/PasswordForgottenContainer')),
  },
  {
    path: pagePaths.PasswordChange,
    page: onDemand(() => import('../../containers/PasswordChangeContainer')),
  },
  {
    path: pagePaths.Validation,
    page: onDemand(() => import('../../containers/AccountValidationContainer')),
  },
  {
    path: pagePaths.TroubleLoggingIn,
    page: onDemand(() => import('../../containers/TroubleLoggingInPageContainer')),
  },
  {
    path: pagePaths.TroubleLoggingInFormSuccessPage,
    page: onDemand(
      () => import('../TroubleLoggingInFormSuccessPage/TroubleLoggingInFormSuccessPage'),
    ),
  },
  { path: legalGatePath, page: onDemand(() => import('../../containers/LegalDocsPageContainer')) },
  {
    path: pagePaths.Notifications,
    page: onDemand(() => import('../../containers/NotificationsListContainer')),
    isGuarded: true,
  },
  {
    path: servicesMenuPath,
    page: onDemand(() => import('../../containers/ServicesMenuPageContainer')),
    isGuarded: true,
  },
  {
    path: pagePaths.Onboarding,
    page: onDemand(() => import('../../containers/OnboardingTunnelContainer')),
  },
  {
    path: pagePaths.LetsGo,
    page: onDemand(() => import('../../containers/AccountInformationContainer')),
  },
  {
    path: pagePaths.AccountDeletionSuccess,
    page: onDemand(() => import('../../containers/DeletionSuccessContainer')),
    isOutcome: true,
  },
  {
    path: pagePaths.AccountDeletionFailure,
    page: onDemand(() => import('../DeletionFailure/DeletionFailure')),
    isOutcome: true,
  },
  {
    path: pagePaths.Logout,
    page: onDemand(() => import('../../containers/LogoutButtonContainer')),
  },
  {
    // Also at a site that takes no orders: somebody may have paid before they went there.
    path: checkoutPaths.Order,
    page: onDemand(() => import('@/modules/Order/context/PaymentReturn')),
    isGuarded: true,
  },
  {
    path: checkoutPaths.Shop,
    page: onDemand(() => import('@/modules/Shop/context/PaymentReturn')),
    isGuarded: true,
  },
  {
    path: pagePaths.GenericFailurePage,
    page: onDemand(() => import('../GenericFailurePage/GenericFailurePage')),
  },
  {
    path: pagePaths.GenericErrorPage,
    page: onDemand(() => import('../../context/GenericErrorPage')),
  },
  {
    path: pagePaths.GuestRegistration,
    page: onDemand(() => import('../../containers/GuestRegistrationFormContainer')),
    isGuarded: true,
  },
  {
    path: pagePaths.GuestRegistrationSuccess,
    page: onDemand(() => import('../../containers/GuestRegistrationSuccessContainer')),
    isGuarded: true,
  },
]

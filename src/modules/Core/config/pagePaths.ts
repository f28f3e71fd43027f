/**
 * Holds the addresses of the module's pages, and lists of those that stay open to users without a
 * contract or a site. Segments with a colon, such as :id, are parameters. Some addresses fit more
 * than one pattern: /access/password_reset/success also matches /access/password_reset/:id, and
 * /account/password_change begins its own success page, so a router that takes the first match has
 * to try the more specific one earlier.
 */
export const pagePaths = {
  Account: '/account',
  ComPref: '/account/communication_preferences',
  GenericFailurePage: '/failed',
  GenericErrorPage: '/error',
  Home: '/',
  Language: '/account/language',
  AccountPasswordChange: '/account/password_change',
  AccountPasswordChangeSuccess: '/account/password_change/success',
  AccountPasswordChangeFailure: '/account/password_change/failure',
  AccountDelete: '/account/delete',
  PersonalInterests: '/account/personal_interests',
  FoodPref: '/account/food_preferences',
  LegalDoc: '/legal/:document_type/:version',
  Login: '/access/login',
  Idp: '/access/idp',
  ResetPasswordSuccess: '/access/password_reset/success',
  ResetPasswordFailure: '/access/password_reset/failure',
  ResetPassword: '/access/password_reset/:id',
  ResetPasswordEmailLink: '/password/reset/:id',
  ResetEmailSent: '/access/password_forgotten/email_sent',
  PasswordForgotten: '/access/password_forgotten',
  PasswordChange: '/access/password_change',
  Validation: '/access/validation',
  Logout: '/logout',
  Notifications: '/notifications',
  Registration: '/registration',
  SiteDetails: 'site/:id/details',
  Sites: '/sites',
  TroubleLoggingIn: '/access/trouble_logging_in',
  TroubleLoggingInFormSuccessPage: '/access/trouble_logging_in_success',
  Onboarding: '/onboarding',
  LetsGo: '/account/information',
  OnboardingLocation: '/onboarding/location',
  OnboardingInformation: '/onboarding/information',
  GuestRegistration: '/guest/register',
  GuestRegistrationSuccess: '/guest/registration-success',
  AccountDeletionSuccess: '/account/deletion/success',
  AccountDeletionFailure: '/account/deletion/failure',
} as const

/** Where a new user agrees to the legal documents. */
export const legalGatePath = '/access/legal'

/** What concerns users themselves. */
export const pagePathsAvailableWithoutContract: string[] = [
  pagePaths.Account,
  pagePaths.Notifications,
]

/**
 * Comes to /account, /notifications and /sites. Spreading the contract list keeps the two in step:
 * a page that is opened there is open here too.
 */
export const pagePathsAvailableWithoutSiteContext: string[] = [
  ...pagePathsAvailableWithoutContract,
  pagePaths.Sites,
]

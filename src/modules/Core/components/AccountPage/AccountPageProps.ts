import type { LangProps } from '@/helpers/languages/types'
import type { getAccountPageConfig } from '../../config/getAccountPageConfig'
import type { CoreUser } from '../../types/CoreState'

type MobileError = 'Ref: Error message' | 'Ref: No answer' | 'No internet connection'

export interface AccountPageProps extends ReturnType<typeof getAccountPageConfig> {
  user: CoreUser
  siteName: string | undefined
  /** Absent when the app no longer offers the current language. */
  languageName: string | undefined
  /** False for those who sign in at their organisation. */
  hasPassword: boolean
  hasImprint: boolean
  /** Says why the number is not the user's yet, if it isn't. */
  updateMobile: (mobile: string) => Promise<MobileError | undefined>
  isLeaving: boolean
  leave: () => void
}

export type AccountPageLabel = LangProps<
  'Core',
  'AccountPage' | 'AccountPasswordChangeFailure'
>['label']

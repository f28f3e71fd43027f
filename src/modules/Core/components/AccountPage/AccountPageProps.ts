import type { LangProps } from '@/helpers/languages/types'
import type { getAccountPageConfig } from '../../config/getAccountPageConfig'
import type { CoreUser } from '../../types/CoreState'

export interface AccountPageProps extends ReturnType<typeof getAccountPageConfig> {
  user: CoreUser
  siteName: string | undefined
  /** Absent when the app no longer offers the current language. */
  languageName: string | undefined
  /** False for those who sign in at their organisation. */
  hasPassword: boolean
  hasImprint: boolean
  /** False when the back end did not take the number. */
  updateMobile: (mobile: string) => Promise<boolean>
  isLeaving: boolean
  leave: () => void
}

export type AccountPageLabel = LangProps<
  'Core',
  'AccountPage' | 'AccountPasswordChangeFailure'
>['label']

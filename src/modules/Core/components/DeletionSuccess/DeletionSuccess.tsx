/*
 * Confirms the request to delete the account, and lets the user go home or log out. The logout
 * itself is up to the caller, who passes it in together with its progress.
 */
import { DeletionRequestedIllustration } from '@/components/atoms/Illustrations/DeletionRequestedIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

interface DeletionSuccessProps {
  /**
   * True while the logout is under way; it puts that button into its loading state, and the way
   * home stays open.
   */
  isLeaving: boolean
  leave: () => void
}

const View = ({
  isLeaving,
  leave,
  label,
}: DeletionSuccessProps & LangProps<'Core', 'DeletionSuccess'>) => (
  <NoticePage
    withNavBar={false}
    img={<DeletionRequestedIllustration />}
    title={label('Ref: Title')}
    content={label('Ref: Content')}
    actions={[
      { label: label('Go to home'), action: () => appHistory.push(pagePaths.Home) },
      { label: label('Log out'), loading: isLeaving, action: leave },
    ]}
  />
)

/** The account is still there: the back end has only been asked to delete it. */
export const DeletionSuccess = withLang(['DeletionSuccess'])(View)

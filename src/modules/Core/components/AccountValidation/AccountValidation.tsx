/*
 * Serves two occasions with one success page, a first welcome and a changed password, and
 * `isWelcome` tells them apart. Only the welcome greets the user by name; the message below
 * follows the same flag, and both end in a button that leads home.
 */
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { pagePaths } from '../../config/pagePaths'
import { withLang } from '../../context/withLang'

interface AccountValidationProps {
  userFullName: string
  /** Otherwise the user has just changed the password. */
  isWelcome: boolean
}

const View = ({
  userFullName,
  isWelcome,
  label,
}: AccountValidationProps & LangProps<'Core', 'AccountValidation'>) => (
  <NoticePage
    withNavBar={false}
    img={<SuccessIllustration />}
    title={
      <span>
        {isWelcome && (
          <span className="d-block mb-S">{`${label('Welcome')} ${userFullName}! `}</span>
        )}
        <span className="d-block subtitleL">
          {label(isWelcome ? 'Ref: Welcome message' : 'Ref: Password changed message')}
        </span>
      </span>
    }
    actions={[
      {
        label: label('Continue', capitalize),
        // `replace` takes this page out of the history, so going back from home does not show the
        // message again.
        action: () => appHistory.replace(pagePaths.Home),
      },
    ]}
  />
)

export const AccountValidation = withLang(['AccountValidation'])(View)

/*
 * Tells guests that their registration has worked and offers one button to go on. The button
 * replaces the history entry instead of adding one, so going back from `nextPath` does not lead to
 * this notice again.
 */
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { withLang } from '../../context/withLang'

interface GuestRegistrationSuccessProps {
  /**
   * Where the button leads.
   */
  nextPath: string
}

const View = ({
  nextPath,
  label,
}: GuestRegistrationSuccessProps & LangProps<'Core', 'GuestRegistrationSuccess'>) => (
  <NoticePage
    withNavBar={false}
    img={<SuccessIllustration />}
    title={label('Ref: Header', capitalize)}
    note={label('Ref: Body')}
    actions={[{ label: label('Ref: Enter'), action: () => appHistory.replace(nextPath) }]}
  />
)

export const GuestRegistrationSuccess = withLang(['GuestRegistrationSuccess'])(View)

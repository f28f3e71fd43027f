import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { withLang } from '../../context/withLang'
import { getOrigin } from '../../helpers/getOrigin'

const View = ({ label }: LangProps<'Core', 'GuestRegistrationSuccess'>) => (
  <NoticePage
    withNavBar={false}
    img={<SuccessIllustration />}
    title={label('Ref: Header', { textTransform: 'capitalize' })}
    note={label('Ref: Body')}
    actions={[{ label: label('Ref: Enter'), action: () => appHistory.replace(getOrigin()) }]}
  />
)

export const GuestRegistrationSuccess = withLang(['GuestRegistrationSuccess'])(View)

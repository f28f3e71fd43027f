import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

const View = ({ logout, label }: { logout: () => void } & LangProps<'Core'>) => (
  <NoticePage
    withNavBar={false}
    actions={[{ label: label('logout', { textTransform: 'capitalize' }), action: logout }]}
  />
)

/** A way out for those who can't reach their account page. */
export const LogoutButton = withLang()(View)

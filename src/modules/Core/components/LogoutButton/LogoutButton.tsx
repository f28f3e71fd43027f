import { NoticePage } from '@/components/templates/NoticePage/NoticePage'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

const View = ({ logout, label }: { logout: () => void } & LangProps<'Core'>) => {
  const name = label('logout', capitalize)
  return (
    <NoticePage withNavBar={false} pageTitle={name} actions={[{ label: name, action: logout }]} />
  )
}

/** A way out for those who can't reach their account page. */
export const LogoutButton = withLang()(View)

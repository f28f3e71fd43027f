/*
 * Shows a success notice with the name of the site where the user is now. The name is read from
 * the store at each render, so the notice follows a later change of site.
 */
import { useSelector } from 'react-redux'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'
import type { RootState } from '@/helpers/store/types'
import { withLang } from './withLang'

interface SiteChangeNoticeProps {
  inheritStyle?: string
  onDismiss?: () => void
}

const View = ({
  label,
  ...notification
}: SiteChangeNoticeProps & LangProps<'Sites', 'SiteChangeNotice'>) => {
  // May be undefined while the context has no site; then the title stands alone, without a
  // sentence that has a gap.
  const siteName = useSelector(({ Core }: RootState) => Core.context.site?.name)
  return (
    <Notification
      look={NotificationLook.SUCCESS}
      title={label('Ref: Notification title')}
      dismissable
      {...notification}
    >
      {siteName && label('Ref: Notification info', { replace: { 'site name': siteName } })}
    </Notification>
  )
}

/** Says that a link or a code has led to another site, until somebody has read it. */
export const SiteChangeNotice = withLang(['SiteChangeNotice'])(View)

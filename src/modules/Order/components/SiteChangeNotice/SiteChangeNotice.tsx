import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'

interface SiteChangeNoticeProps {
  siteName: string
  onDismiss: () => void
}

const View = ({
  siteName,
  onDismiss,
  label,
}: SiteChangeNoticeProps & LangProps<'Order', 'MenuSelector'>) => (
  <Notification
    look={NotificationLook.SUCCESS}
    title={label('Ref: You have changed location')}
    dismissable
    onDismiss={onDismiss}
  >
    {label('Ref: You are now at')} {siteName}
  </Notification>
)

/** Says that a link has led to another site, until somebody has read it. */
export const SiteChangeNotice = withLang(['MenuSelector'])(View)

import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { Notification, NotificationLook } from './Notification'

/** Stands where a part of a page could not be had. */
export const RetryNotification = withModuleLang()(
  ({ onRetry, label }: LangProps & { onRetry: () => void }) => (
    <Notification
      look={NotificationLook.ERROR}
      title={label('Something went wrong')}
      actions={[{ children: label('retry', { textTransform: 'capitalize' }), onClick: onRetry }]}
    />
  ),
)

/*
 * Presents a failed load as an error notification with one retry button. `getFailureText` is asked
 * at each render, and its answer is the key that `label` turns into the title.
 */
import { getFailureText } from '@/helpers/errors/getFailureText'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { Notification, NotificationLook } from './Notification'

interface RetryNotificationProps {
  inheritStyle?: string
  /**
   * Becomes the button's click handler. The notice cannot be dismissed, so it stays until the
   * parent stops rendering it.
   */
  onRetry: () => void
}

/** Stands where a part of a page could not be had. */
export const RetryNotification = withModuleLang()(
  ({ inheritStyle, onRetry, label }: RetryNotificationProps & LangProps) => (
    <Notification
      look={NotificationLook.ERROR}
      inheritStyle={inheritStyle}
      title={label(getFailureText())}
      actions={[{ children: label('retry', capitalize), onClick: onRetry }]}
    />
  ),
)

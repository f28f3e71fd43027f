/*
 * Shows up to two notices at the top of the home page: a notification from the back end, which can
 * be closed, and a hint for guests with a button to register. Closing is reported to the parent,
 * which answers through `notification` and `isUnclosed`.
 */
import clsx from 'clsx'
import { useState } from 'react'
import { WarningIcon } from '@/components/atoms/Icons/WarningIcon'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { ShowMore } from '@/components/molecules/ShowMore/ShowMore'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import { openGuestRegistration } from '../../helpers/openGuestRegistration'
import type { LinkedNotification } from '../../types/InAppNotification'
import styles from './Notices.module.css'

export interface NoticesProps {
  /** The first one of all. */
  notification?: LinkedNotification
  /** The back end would not close it. */
  isUnclosed: boolean
  /**
   * Called after the notice has already hidden itself, with the id of the notification.
   */
  onClose: (notificationId: string) => void
  isGuest: boolean
}

const View = ({
  notification,
  isUnclosed,
  onClose,
  isGuest,
  label,
}: NoticesProps & LangProps<'Core', 'HomePage'>) => {
  // Kept from the first render and never updated. It is true when there was nothing to show at
  // that moment, so a notification that turns up afterwards gets the `late` style.
  const [isLate] = useState(!notification && !isGuest)
  // The key brings a notice back when closing has failed: for id 7 it goes from "7 false" to "7
  // true", React mounts a fresh notice, and that one includes the error line.
  return (
    <div className={clsx(styles.notices, isLate && styles.late)}>
      {notification && (
        <Notification
          // The notice hides itself when it is closed: one that is still there is a new one.
          key={`${notification.id} ${isUnclosed}`}
          look={NotificationLook.INFO}
          icon={<WarningIcon />}
          title={decodeEntities(notification.title)}
          dismissable
          onDismiss={() => onClose(notification.id)}
        >
          <ShowMore text={decodeEntities(notification.message)} size="bodySDefault" label={label} />
          {isUnclosed && <div className="bodySBold">{label('Something went wrong')}</div>}
        </Notification>
      )}
      {isGuest && (
        <Notification
          look={NotificationLook.INFO}
          title={label('Ref: You are logged in as a guest user')}
          actions={[{ children: label('Register'), onClick: openGuestRegistration }]}
        />
      )}
    </div>
  )
}

/** What people should know before they go on. */
export const Notices = withLang(['HomePage'])(View)

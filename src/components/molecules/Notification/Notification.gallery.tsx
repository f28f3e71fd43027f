/*
 * Shows the notification as plain information, success, error and message with a picture. Between
 * them the states combine text, icon, buttons and dismissal.
 */
import { BellIcon } from '@/components/atoms/Icons/BellIcon'
import { CheckSmallIcon } from '@/components/atoms/Icons/CheckSmallIcon'
import { SuccessIllustration } from '@/components/atoms/Illustrations/SuccessIllustration'
import { Notification, NotificationLook } from './Notification'

export const gallery = {
  title: 'Notification',
  states: {
    // Without a look it takes the default one. No onDismiss is needed, since a dismissed
    // notification hides itself.
    Information: () => (
      <Notification
        title="You are here as a guest"
        icon={<BellIcon className="icon_current" />}
        actions={[{ children: 'Register' }]}
        dismissable
      >
        Register to order food and to write to the site's team.
      </Notification>
    ),
    Success: () => (
      <Notification
        look={NotificationLook.SUCCESS}
        title="You are checked in at table 12"
        icon={<CheckSmallIcon />}
        dismissable
      />
    ),
    // No icon is given, because this look brings its own warning sign and would ignore another.
    Error: () => (
      <Notification
        look={NotificationLook.ERROR}
        title="We could not send your order"
        actions={[{ children: 'Try again' }]}
      >
        The kitchen closes at two. Choose another day or another restaurant.
      </Notification>
    ),
    'Message with a picture': () => (
      <Notification look={NotificationLook.MESSAGE} title="New here?" img={<SuccessIllustration />}>
        We show you around in a minute.
      </Notification>
    ),
  },
}

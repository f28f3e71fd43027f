/*
 * Lists the user's notifications as searchable tiles, each with its own actions, and offers to
 * clear them all after a question. Notifications are turned into tile items here, while `ListPage`
 * gets the fetch result alongside them. Closing and clearing are left to the parent through
 * callbacks; messages that could not be closed come back in `unclosed` and are named in an error
 * above the list. The only local state is whether the question is open.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { EmptyIllustration } from '@/components/atoms/Illustrations/EmptyIllustration'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import { useToggle } from '@/components/hooks/useToggle'
import { Alert } from '@/components/molecules/Alert/Alert'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { ActionsBar } from '@/components/organisms/ActionsBar/ActionsBar'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { Column } from '@/components/templates/Container/Column'
import { ListPage } from '@/components/templates/ListPage/ListPage'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { formatDateTimeWithWeekday } from '@/helpers/dates/formatDateTimeWithWeekday'
import { getDeviceLocale } from '@/helpers/dates/getDeviceLocale'
import { getFailureText } from '@/helpers/errors/getFailureText'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { withLang } from '../../context/withLang'
import type { LinkedNotification } from '../../types/InAppNotification'
import { getActions, type ListedNotification } from './getActions'

interface NotificationsListProps {
  notifications: Fetched<ListedNotification[]>
  /** Those that the back end would not close. */
  unclosed: LinkedNotification[]
  /**
   * Shows progress on the button that opens the question, not on the one that confirms it.
   */
  isClearing: boolean
  onClose: (id: string) => void
  onClear: () => void
}

/**
 * The search works on tile fields rather than on the notifications. Since `addendum` holds the
 * formatted date, a typed weekday can find a message too.
 */
const searchableKeys: (keyof TileItem)[] = ['title', 'description', 'addendum']

const View = ({
  notifications,
  unclosed,
  isClearing,
  onClose,
  onClear,
  label,
}: NotificationsListProps & LangProps<'Core', 'NotificationsList'>) => {
  // Stands between the button and `onClear`: the button only opens the alert, and the alert's
  // destructive button does the clearing.
  const question = useToggle()
  const clear = label('clear', capitalize)
  // Stays `undefined` while there is no data, which is kept apart from 0. Only a count of 0
  // removes the search and brings the empty illustration, whereas the bar for clearing is absent
  // in both cases. With 3 messages, search and bar are both there.
  const count = notifications.data?.length
  // A notification without a date gets no formatted one. The close callback captures the `id` of
  // its own tile, so `getActions` needn't pass it back.
  const items = notifications.data?.map((notification): TileItem => {
    const { id, title, message, notificationDate } = notification
    return {
      id,
      title,
      description: message,
      // As the device writes dates, whatever language the interface speaks.
      addendum:
        notificationDate &&
        formatDateTimeWithWeekday(new Date(notificationDate), getDeviceLocale()),
      highlightedActions: getActions(notification, () => onClose(id), label),
    }
  })

  // The error depends on `unclosed` alone and not on the count, so it is handed to the page even
  // when the list is empty.
  return (
    <ListPage
      title={label('Ref: Page title')}
      fetched={notifications}
      items={items}
      longTileTextVisible
      search={count === 0 ? undefined : { searchableKeys }}
      noResults={
        count === 0
          ? { icon: <EmptyIllustration />, title: label('There are no messages to display.') }
          : undefined
      }
      listTopContent={
        unclosed.length > 0 && (
          <Notification look={NotificationLook.ERROR} title={label(getFailureText())}>
            {unclosed.map(({ id, title }) => (
              <div key={id}>{decodeEntities(title)}</div>
            ))}
          </Notification>
        )
      }
      aside={
        <Column.Complementary>
          <MessageIllustration />
        </Column.Complementary>
      }
      actions={
        Boolean(count) && (
          <ActionsBar>
            <Button look={ButtonLook.SECONDARY} loading={isClearing} onClick={question.toggleOn}>
              {clear}
            </Button>
            <Alert
              isOpen={question.state}
              header={label('Ref: Clear all')}
              message={label('Ref: Clear all explanation')}
              buttons={[label('cancel'), { text: clear, destroys: true, handler: onClear }]}
              onDidDismiss={question.toggleOff}
            />
          </ActionsBar>
        )
      }
    />
  )
}

/**
 * Binds the texts of "NotificationsList" to the view, which leaves data and callbacks for the
 * caller to pass.
 */
export const NotificationsList = withLang(['NotificationsList'])(View)

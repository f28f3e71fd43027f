/*
 * Shows what was written about a request as a chat, under a heading that is there from the start.
 * The messages come with their loading state, which decides between a retry, a loader and the
 * chat. For the chat, messages are filtered, sorted by time and turned into what Chat displays,
 * with the side chosen by who wrote them.
 */
import { Loader } from '@/components/atoms/Loader/Loader'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { Chat } from '@/components/molecules/Chat/Chat'
import { RetryNotification } from '@/components/molecules/Notification/RetryNotification'
import type { Fetched } from '@/components/templates/Loadable/Loadable'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import type { LangProps } from '@/helpers/languages/types'
import type { CoreUser } from '@/modules/Core/types/CoreState'
import { formatMoment } from '../../helpers/formatMoment'
import { getFullName } from '../../helpers/getFullName'
import type { ServiceRequestMessage } from '../../types/ServiceRequestMessage'
import { StoredAttachments } from '../StoredAttachments/StoredAttachments'
import styles from './Details.module.css'

interface ConversationProps extends LangProps<'ServiceRequest', 'Details'> {
  /**
   * The data may be missing although the request itself is already displayed; hasFailed tells
   * whether waiting still makes sense.
   */
  messages: Fetched<ServiceRequestMessage[]>
  user: CoreUser
}

/** The service desk writes under the name of its company. */
const isFromDesk = ({ isCreatedByUser, createdBy }: ServiceRequestMessage) =>
  !isCreatedByUser && createdBy.toLowerCase().includes('redavo')

/**
 * Oldest first. A message from 10:00 minus one from 09:00 the same day gives 3600000, which is
 * positive, so the later one goes below.
 */
const byTime = (a: ServiceRequestMessage, b: ServiceRequestMessage) =>
  Date.parse(a.createdOn) - Date.parse(b.createdOn)

const Messages = ({
  messages: { data: messages, hasFailed, onRetry },
  user,
  label,
  languageCode,
}: ConversationProps) => {
  // Asked before the loader, which would otherwise turn forever after a failure. Messages that are
  // already there stay visible even if a later attempt failed.
  if (!messages && hasFailed) return <RetryNotification onRetry={onRetry} />
  if (!messages) {
    return (
      <div className={styles.waiting}>
        <Loader />
      </div>
    )
  }
  // A message without an author is put under the user's full name. Entities in the text are
  // decoded before display, and attachments are added only when there are some.
  const toChatMessage = (message: ServiceRequestMessage) => ({
    author: message.createdBy || getFullName(user),
    message: decodeEntities(message.description),
    date: formatMoment(message.createdOn, languageCode),
    actions: message.attachments.length > 0 && <StoredAttachments files={message.attachments} />,
    inheritStyle: isFromDesk(message) ? 'toUserChatMessage' : 'fromUserChatMessage',
  })
  // Messages without text are left out. As filter makes a new array, sort can work in place
  // without reordering the one that came in as a prop. The title is the text about missing
  // updates.
  return (
    <Chat
      messages={messages
        .filter(({ description }) => description)
        .sort(byTime)
        .map(toChatMessage)}
      title={label('There are no updates for this request')}
    />
  )
}

export const Conversation = (props: ConversationProps) => (
  <>
    <Title tag={TitleTag.H2}>{props.label('Ref: conversation')}</Title>
    <Messages {...props} />
  </>
)

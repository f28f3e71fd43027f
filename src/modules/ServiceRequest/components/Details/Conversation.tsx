import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { Chat } from '@/components/molecules/Chat/Chat'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { decodeEntities } from '@/helpers/html/decodeEntities'
import type { LangProps } from '@/helpers/languages/types'
import type { CoreUser } from '@/modules/Core/types/CoreState'
import { formatMoment } from '../../helpers/formatMoment'
import type { ServiceRequestMessage } from '../../types/ServiceRequestMessage'
import { StoredAttachments } from '../StoredAttachments/StoredAttachments'

interface ConversationProps extends LangProps<'ServiceRequest', 'Details'> {
  messages: Fetched<ServiceRequestMessage[]>
  user: CoreUser
}

/** The service desk writes under the name of its company. */
const isFromDesk = ({ isCreatedByUser, createdBy }: ServiceRequestMessage) =>
  !isCreatedByUser && createdBy.toLowerCase().includes('redavo')

const byTime = (a: ServiceRequestMessage, b: ServiceRequestMessage) =>
  Date.parse(a.createdOn) - Date.parse(b.createdOn)

export const Conversation = ({ messages, user, label, languageCode }: ConversationProps) => {
  const toChatMessage = (message: ServiceRequestMessage) => ({
    author: message.createdBy || `${user.firstName} ${user.lastName}`,
    message: decodeEntities(message.description),
    date: formatMoment(message.createdOn, languageCode),
    actions: message.attachments.length > 0 && <StoredAttachments files={message.attachments} />,
    inheritStyle: isFromDesk(message) ? 'toUserChatMessage' : 'fromUserChatMessage',
  })
  return (
    <>
      <Title tag={TitleTag.H2}>{label('Ref: conversation')}</Title>
      <Loadable {...messages}>
        {list => (
          <Chat
            messages={list
              .filter(({ description }) => description)
              .sort(byTime)
              .map(toChatMessage)}
            title={label('There are no updates for this request')}
          />
        )}
      </Loadable>
    </>
  )
}

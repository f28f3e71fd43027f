/*
 * Shows the chat with a fixed conversation and without messages, so that both branches of the
 * component can be seen.
 */
import { Chat } from './Chat'

/**
 * The last two share author and date, so these can't tell messages apart.
 */
const messages = [
  {
    author: 'Maintenance',
    date: '10/02/2023, 08:15',
    message: 'Thank you for telling us. Which lamp is it, the one at the window or at the door?',
    inheritStyle: 'toUserChatMessage',
  },
  {
    author: 'You',
    date: '10/02/2023, 08:21',
    message: 'The one at the window.\nIt flickers since yesterday evening.',
    inheritStyle: 'fromUserChatMessage',
  },
  {
    author: 'You',
    date: '10/02/2023, 08:21',
    message: 'There is somebody in the room until noon.',
    inheritStyle: 'fromUserChatMessage',
  },
]

export const gallery = {
  title: 'Chat',
  states: {
    // The title goes in here too, but shows only in the state without messages.
    Conversation: () => <Chat messages={messages} title="There are no updates yet" />,
    'No messages yet': () => <Chat title="There are no updates yet" />,
  },
}

/*
 * Turns messages into an ordered list in the order given, or shows a placeholder when the array is
 * empty or left out. Items are keyed by index, so a message added in front passes new props to
 * existing items.
 */
import { ChatIcon } from '@/components/atoms/Icons/ChatIcon'
import { WidgetPlaceholder } from '@/components/molecules/WidgetPlaceholder/WidgetPlaceholder'
import styles from './Chat.module.css'
import { type ChatMessage, ChatMessageCard } from './ChatMessageCard'

interface ChatProps {
  messages?: ChatMessage[]
  /** Says that there are no messages yet. */
  title: string
}

export const Chat = ({ messages = [], title }: ChatProps) =>
  messages.length ? (
    <ol className={styles.chat}>
      {messages.map((message, index) => (
        <ChatMessageCard key={index} {...message} />
      ))}
    </ol>
  ) : (
    <WidgetPlaceholder icon={<ChatIcon width={32} />} title={title} />
  )

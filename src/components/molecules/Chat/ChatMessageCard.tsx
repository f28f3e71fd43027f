/*
 * Lays out one message as a list item, which needs a list around it: author and date in a header,
 * then the text, then the actions if there are some.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './ChatMessageCard.module.css'

export interface ChatMessage {
  author: ReactNode
  message: ReactNode
  date: ReactNode
  /** Stands below the text, such as attachments. */
  actions?: ReactNode
  /** "fromUserChatMessage" or "toUserChatMessage". */
  inheritStyle?: string
}

/**
 * The value of inheritStyle becomes a class name as it stands; clsx leaves it out when it is
 * undefined.
 */
export const ChatMessageCard = ({ author, message, date, actions, inheritStyle }: ChatMessage) => (
  <li className={clsx('chatMessage', styles.message, inheritStyle)}>
    <div className={styles.header}>
      <span className="bodySBold">{author}</span>
      <span className="bodySDefault">{date}</span>
    </div>
    <div className={clsx('bodySDefault', styles.text)}>{message}</div>
    {actions && <div className="actionsContainer">{actions}</div>}
  </li>
)

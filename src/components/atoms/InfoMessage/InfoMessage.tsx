import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './InfoMessage.module.css'

export interface InfoMessageProps {
  icon?: ReactNode
  title?: ReactNode
  button?: ReactNode
}

/** Says what a place would show if there were anything, and what to do about it. */
export const InfoMessage = ({ icon, title, button }: InfoMessageProps) => (
  <div className={clsx('InfoMessage', styles.message)}>
    {icon}
    <div className="bodySBold">{title}</div>
    {button}
  </div>
)

/*
 * Puts an optional icon in front of a status text; inheritStyle adds a class to the box.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './Status.module.css'

interface StatusProps {
  icon?: ReactNode
  status: ReactNode
  inheritStyle?: string
}

export const Status = ({ icon, status, inheritStyle }: StatusProps) => (
  <div className={clsx(styles.status, inheritStyle)}>
    {icon}
    {status}
  </div>
)

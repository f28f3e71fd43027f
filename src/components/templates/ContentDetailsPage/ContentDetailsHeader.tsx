import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './ContentDetailsHeader.module.css'

export interface ContentDetailsHeaderProps {
  image?: ReactNode
  className?: string
  children?: ReactNode
}

export const ContentDetailsHeader = ({ image, className, children }: ContentDetailsHeaderProps) => (
  <header className={clsx(styles.header, className)}>
    {image && <div className={styles.image}>{image}</div>}
    <div>{children}</div>
  </header>
)

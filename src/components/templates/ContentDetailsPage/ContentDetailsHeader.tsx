import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './ContentDetailsHeader.module.css'

export interface ContentDetailsHeaderProps {
  image?: ReactNode
  /** For what is looked at before it is read about, such as a dish. */
  isImageLarge?: boolean
  children?: ReactNode
}

export const ContentDetailsHeader = ({
  image,
  isImageLarge = false,
  children,
}: ContentDetailsHeaderProps) => (
  <header className={clsx(styles.header, isImageLarge && styles.large)}>
    {image && <div className={styles.image}>{image}</div>}
    <div>{children}</div>
  </header>
)

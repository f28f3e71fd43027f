import type { ReactNode } from 'react'
import { Link } from '@/components/atoms/Link/Link'
import styles from './CardTile.module.css'

interface CardTileLeadProps {
  linkPath?: string
  isButton: boolean
  children: ReactNode
}

/** The tile's first text. Where the tile leads anywhere it is what one clicks, and covers the tile. */
export const CardTileLead = ({ linkPath, isButton, children }: CardTileLeadProps) => {
  const text = <span className={styles.lines}>{children}</span>
  if (linkPath) {
    return (
      <Link to={linkPath} className={styles.lead}>
        {text}
      </Link>
    )
  }
  return isButton ? (
    <button type="button" className={styles.lead}>
      {text}
    </button>
  ) : (
    text
  )
}

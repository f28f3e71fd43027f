import type { MouseEventHandler, ReactNode } from 'react'
import { Link } from '@/components/atoms/Link/Link'
import styles from './TileLead.module.css'

interface TileLeadProps {
  /** What the tile opens. */
  to?: string
  isButton?: boolean
  onClick?: MouseEventHandler
  children: ReactNode
}

/**
 * The tile's first text. Where the tile leads anywhere, this is what one clicks: it covers the
 * nearest element of the class `host`.
 */
export const TileLead = ({ to, isButton, onClick, children }: TileLeadProps) => {
  const text = <span className={styles.lines}>{children}</span>
  if (to) {
    return (
      <Link to={to} className={styles.lead}>
        {text}
      </Link>
    )
  }
  if (!isButton) return text
  return (
    <button type="button" className={styles.lead} onClick={onClick}>
      {text}
    </button>
  )
}

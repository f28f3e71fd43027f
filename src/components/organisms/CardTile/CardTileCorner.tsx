/*
 * Draws the element in a tile's corner, as a link if it leads somewhere and as a plain box
 * otherwise; both get the same classes.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import { Link, type LinkProps } from '@/components/atoms/Link/Link'
import styles from './CardTileCorner.module.css'

export interface CornerAction {
  element: ReactNode
  link?: LinkProps
  /**
   * Adds a class and nothing else: a given link is still drawn as one.
   */
  isInactive?: boolean
  withoutCornerBackground?: boolean
}

export const CardTileCorner = ({
  element,
  link,
  isInactive,
  withoutCornerBackground,
}: CornerAction) => {
  const className = clsx(
    styles.corner,
    !withoutCornerBackground && styles.filled,
    isInactive && styles.inactive,
  )
  // The class comes after the spread, so it replaces a `className` within `link`.
  return link ? (
    <Link {...link} className={className}>
      {element}
    </Link>
  ) : (
    <div className={className}>{element}</div>
  )
}

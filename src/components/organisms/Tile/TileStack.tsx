import clsx from 'clsx'
import type { ComponentProps } from 'react'
import styles from './TileStack.module.css'
import { TileVariant } from './TileVariant'

interface TileStackProps extends ComponentProps<'div'> {
  variant?: TileVariant
}

/** Tiles one below the other; big ones side by side where there is little room for each. */
export const TileStack = ({
  variant = TileVariant.STANDARD,
  className,
  children,
  ...props
}: TileStackProps) => (
  <div {...props} className={clsx(styles.size, className)}>
    <div className={clsx(styles.stack, variant === TileVariant.BIG && styles.big)}>{children}</div>
  </div>
)

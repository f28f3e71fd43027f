import clsx from 'clsx'
import { type ReactNode, useEffect, useRef } from 'react'
import styles from './FocusOnMount.module.css'

interface FocusOnMountProps {
  children: ReactNode
  inheritStyle?: string
}

/** Takes the focus when it appears, so that a screen reader reads what replaced the former content. */
export const FocusOnMount = ({ children, inheritStyle }: FocusOnMountProps) => {
  const block = useRef<HTMLDivElement>(null)
  useEffect(() => block.current?.focus(), [])

  return (
    <div ref={block} tabIndex={-1} className={clsx(styles.block, inheritStyle)}>
      {children}
    </div>
  )
}

import clsx from 'clsx'
import type { ReactNode } from 'react'
import { useKeyboardVisible } from '@/components/hooks/useKeyboardVisible'
import styles from './Bar.module.css'

interface BarProps {
  /** Stays in view while the page scrolls, unless the keyboard takes the room. */
  isDynamic: boolean
  className?: string
  children: ReactNode
}

/** Where the page's main actions lie, in reach of a thumb. */
export const Bar = ({ isDynamic, className, children }: BarProps) => {
  const isKeyboardVisible = useKeyboardVisible()
  return (
    <div className={clsx(styles.bar, isDynamic && !isKeyboardVisible && styles.dynamic, className)}>
      {children}
    </div>
  )
}

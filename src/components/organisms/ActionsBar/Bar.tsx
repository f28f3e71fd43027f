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

const { style } = document.documentElement

/** Tells the page how much of it the bar covers: its buttons may take several lines. */
const measure = (bar: HTMLElement | null) => {
  if (!bar) return
  const observer = new ResizeObserver(() =>
    style.setProperty('--actions-height', `${bar.offsetHeight}px`),
  )
  observer.observe(bar)
  return () => {
    observer.disconnect()
    style.removeProperty('--actions-height')
  }
}

/** Where the page's main actions lie, in reach of a thumb. */
export const Bar = ({ isDynamic, className, children }: BarProps) => {
  const staysInView = !useKeyboardVisible() && isDynamic
  return (
    <div
      ref={staysInView ? measure : undefined}
      className={clsx(styles.bar, staysInView && styles.dynamic, className)}
    >
      {children}
    </div>
  )
}

/*
 * Draws a short text in the hint style; `className` adds to that style.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './Hint.module.css'

interface HintProps {
  text?: ReactNode
  className?: string
}

export const Hint = ({ text, className }: HintProps) => (
  <div className={clsx('bodySDefault', styles.hint, className)}>{text}</div>
)

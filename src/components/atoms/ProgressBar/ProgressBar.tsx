import type { ReactNode } from 'react'
import styles from './ProgressBar.module.css'

interface ProgressBarProps {
  value?: number
  max?: number
  formatProgressLabel?: (value: number, max: number) => ReactNode
}

export const ProgressBar = ({ value = 0, max = 1, formatProgressLabel }: ProgressBarProps) => {
  const shown = Math.max(value, 0)
  const total = Math.max(value, max)
  const ratio = total > 0 ? shown / total : 0
  return (
    <div>
      <div className={`bodySBold mb-S ${styles.label}`}>
        {formatProgressLabel ? formatProgressLabel(shown, total) : `${shown}/${total}`}
      </div>
      <div className={styles.track} aria-hidden>
        <div className={styles.fill} style={{ width: `${ratio * 100}%` }} />
      </div>
    </div>
  )
}

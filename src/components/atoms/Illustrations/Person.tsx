import type { ReactNode } from 'react'
import styles from './Illustration.module.css'

interface PersonProps {
  x: number
  clothes: 'white' | 'secondary' | 'tertiary'
  skin?: string
  /** The way from the shoulder over the elbow to the wrist, and the hand that follows. */
  arm: string
  hand: [x: number, y: number]
  /** Hair or hat, and what the hand holds. */
  children: ReactNode
}

export const Person = ({
  x,
  clothes,
  skin = 'illustration_skin',
  arm,
  hand: [cx, cy],
  children,
}: PersonProps) => (
  <g transform={`translate(${x} 322)`} style={{ color: `var(--color-${clothes})` }}>
    <circle className={skin} cx="-21" cy="-51" r="5.5" />
    <path className={styles.arm} d="M-13-85c-6 8-8 18-8 28" />
    <path className="illustration_primary" d="M-17-46h34L15 0H4L0-32-4 0h-11z" />
    <path className={skin} d="M-5-106H5v12a5 5 0 0 1-10 0z" />
    <path fill="currentColor" d="M-18-78a16 16 0 0 1 13-15.7q5 4 10 0A16 16 0 0 1 18-78v36h-36z" />
    <circle className={skin} cy="-110" r="12" />
    {children}
    <path className={styles.arm} d={arm} />
    <circle className={skin} cx={cx} cy={cy} r="5.5" />
  </g>
)

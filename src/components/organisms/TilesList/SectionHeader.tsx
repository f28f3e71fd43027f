/*
 * Draws the heading of a section, as plain text or, where the section can be closed, as a button.
 * It keeps no state: the parent says whether the section is open and changes that when told of a
 * click. After opening, the heading scrolls itself to the middle of the window.
 */
import clsx from 'clsx'
import type { MouseEvent, ReactNode } from 'react'
import { ChevronDownIcon } from '@/components/atoms/Icons/ChevronDownIcon'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import styles from './SectionHeader.module.css'

interface SectionHeaderProps {
  id: string
  icon?: ReactNode
  title: ReactNode
  /**
   * Left out if undefined, while 0 is shown as a number.
   */
  count?: number
  isNested: boolean
  /** Whether it stays in view as long as its section does. */
  isSticky: boolean
  isOpen: boolean
  /** Absent where the section can't be closed. */
  onToggle?: () => void
}

export const SectionHeader = ({
  id,
  icon,
  title,
  count,
  isNested,
  isSticky,
  isOpen,
  onToggle,
}: SectionHeaderProps) => {
  const text = (
    <>
      {icon}
      <span>
        {title}
        {count !== undefined && ` • ${count}`}
      </span>
    </>
  )
  // The element is taken out of the event at once, because React resets `currentTarget` when the
  // handler is done, before the next frame.
  const toggle = ({ currentTarget }: MouseEvent) => {
    onToggle?.()
    // Still the state before the click: if it was open, it is closing now and needs no scrolling.
    if (isOpen) return
    const isCalm = window.matchMedia('(prefers-reduced-motion: reduce)').matches
    // Another section may close above this one: it has its place only after that.
    requestAnimationFrame(() =>
      currentTarget.scrollIntoView({ behavior: isCalm ? 'instant' : 'smooth', block: 'center' }),
    )
  }
  return (
    <Title
      id={id}
      tag={isNested ? TitleTag.H3 : TitleTag.H2}
      size={isNested ? TitleSize.BODYMBOLD : TitleSize.HEADLINEXS}
      className={clsx(styles.header, isNested && styles.nested, isSticky && styles.sticky)}
    >
      {onToggle ? (
        <button type="button" aria-expanded={isOpen} className={styles.text} onClick={toggle}>
          {text}
          <ChevronDownIcon className={styles.chevron} />
        </button>
      ) : (
        <span className={styles.text}>{text}</span>
      )}
    </Title>
  )
}

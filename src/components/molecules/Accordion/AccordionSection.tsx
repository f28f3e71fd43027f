/*
 * Draws one section as a heading with a button and the content below it. It keeps no open state: a
 * press calls `toggle`, and the parent answers with a new `isOpen`, which sets the class and what
 * screen readers are told. The content stays in the document while closed, so hiding it is up to
 * the styles.
 */
import clsx from 'clsx'
import { type ReactNode, useId } from 'react'
import { ChevronDownIcon } from '@/components/atoms/Icons/ChevronDownIcon'
import styles from './AccordionSection.module.css'

interface AccordionSectionProps {
  title: ReactNode
  isOpen: boolean
  toggle: () => void
  titleClassName?: string
  rowClassName?: string
  children: ReactNode
}

export const AccordionSection = ({
  title,
  isOpen,
  toggle,
  titleClassName,
  rowClassName,
  children,
}: AccordionSectionProps) => {
  // Differs for each section, so that `aria-controls` points to its own content.
  const contentId = useId()
  return (
    <div className={clsx(styles.section, isOpen && styles.open)}>
      <h3 className={clsx('headlineXS', styles.heading, titleClassName)}>
        <button
          type="button"
          aria-expanded={isOpen}
          aria-controls={contentId}
          className={clsx(styles.row, rowClassName)}
          onClick={toggle}
        >
          {title}
          <ChevronDownIcon className={styles.chevron} />
        </button>
      </h3>
      <div id={contentId} className={styles.content}>
        <div className={styles.padding}>{children}</div>
      </div>
    </div>
  )
}

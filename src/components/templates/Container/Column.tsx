/*
 * Builds the columns that a `Container` accepts, alike but for their tag and style.
 */
import clsx from 'clsx'
import type { ReactNode } from 'react'
import styles from './Column.module.css'

export interface ColumnProps {
  className?: string
  children?: ReactNode
}

const createColumn = (displayName: string, Element: 'section' | 'aside', style?: string) => {
  const Component = ({ className, children }: ColumnProps) => (
    <Element className={clsx(styles.column, style, className)}>{children}</Element>
  )
  // `Container` and `addToColumns` recognise a column by this name, so the lists in
  // `addToColumns.ts` have to change with it. A plain `Column` is not in them, and `Container`
  // refuses it.
  return Object.assign(Component, { displayName })
}

export const Column = Object.assign(createColumn('Column', 'section'), {
  Main: createColumn('Column.Main', 'section', styles.main),
  Side: createColumn('Column.Side', 'aside', styles.side),
  /** Only wide screens have room for it. */
  Complementary: createColumn('Column.Complementary', 'aside', styles.complementary),
})

import clsx from 'clsx'
import { Children, isValidElement, type ReactNode } from 'react'
import type { ActionsBarProps } from '@/components/organisms/ActionsBar/ActionsBar'
import { getDisplayName } from '@/components/organisms/ActionsBar/getDisplayName'
import { addToColumns, mainColumn, sideColumns } from './addToColumns'
import styles from './Container.module.css'
import { useSideBySide } from './useSideBySide'

export interface ContainerProps {
  /** Two columns and, where there are actions, an actions bar. */
  children: ReactNode
  className?: string
}

const allowed = [...mainColumn, ...sideColumns, 'ActionsBar', 'ActionsBar.Static']

const check = (names: string[]) => {
  const stranger = names.find(name => !allowed.includes(name))
  if (stranger) throw new Error(`${stranger} is not allowed as Container children`)
  if (names.filter(name => name.startsWith('Column')).length !== 2) {
    throw new Error('Container has to have 2 columns')
  }
}

const isBar = (part: ReactNode) => !!getDisplayName(part)?.startsWith('ActionsBar')

/** Two columns, one above the other on phones. On wide screens the actions stand in a column. */
export const Container = ({ children, className }: ContainerProps) => {
  const isWide = useSideBySide()
  const parts = Children.toArray(children)
  check(parts.map(part => `${getDisplayName(part)}`))

  const bar = parts.find(isBar)
  const isInMainColumn = isValidElement<ActionsBarProps>(bar) && bar.props.inMainColumn
  return (
    <section className={clsx(styles.container, className)}>
      {/* In the same way for each width: what somebody has begun stays when the window changes. */}
      {addToColumns(
        parts.filter(part => !isBar(part)),
        isInMainColumn ? mainColumn : sideColumns,
        isWide && bar,
      )}
      {!isWide && bar}
    </section>
  )
}

import { Children, cloneElement, isValidElement, type ReactNode } from 'react'
import { getDisplayName } from '@/components/organisms/ActionsBar/getDisplayName'
import type { ColumnProps } from './Column'

export const sideColumns = ['Column.Side', 'Column.Complementary']
export const mainColumn = ['Column.Main']

const columns = [...mainColumn, ...sideColumns]

/**
 * Puts an element at the end of every column of these names. All columns are built alike, so that what
 * is in them stays when the element comes or goes.
 */
export const addToColumns = (parts: ReactNode, names: string[], extra: ReactNode) =>
  Children.toArray(parts).map(part => {
    const name = getDisplayName(part) ?? ''
    return isValidElement<ColumnProps>(part) && columns.includes(name)
      ? cloneElement(part, undefined, part.props.children, names.includes(name) && extra)
      : part
  })

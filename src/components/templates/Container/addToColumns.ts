import { Children, cloneElement, isValidElement, type ReactNode } from 'react'
import { getDisplayName } from '@/components/organisms/ActionsBar/getDisplayName'
import type { ColumnProps } from './Column'

export const sideColumns = ['Column.Side', 'Column.Complementary']
export const mainColumn = ['Column.Main']

/** Puts an element at the end of every column of these names. */
export const addToColumns = (parts: ReactNode, names: string[], extra: ReactNode) =>
  Children.toArray(parts).map(part =>
    isValidElement<ColumnProps>(part) && names.includes(getDisplayName(part) ?? '')
      ? cloneElement(part, undefined, part.props.children, extra)
      : part,
  )

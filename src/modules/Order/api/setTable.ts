import type { AppAction } from '@/helpers/store/types'
import { persistLocally } from '../config'

export interface TableSet {
  type: 'TABLE_SET'
  tableNumber?: string
}

/** Where somebody sits who has checked in at a table; nowhere without a number. */
export const setTable = (table?: { tableNumber: string }): AppAction => ({
  type: 'TABLE_SET',
  persistLocally,
  ...table,
})

import { kept } from '../actions/kept'

export interface TableSet {
  type: 'TABLE_SET'
  tableNumber?: string
}

/** Where somebody sits who has checked in at a table; nowhere without a number. */
export const setTable = (table?: { tableNumber: string }) => kept({ type: 'TABLE_SET', ...table })

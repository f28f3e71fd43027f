import type { AppAction } from '@/helpers/store/types'

export interface TableSet {
  type: 'TABLE_SET'
  tableNumber?: string
  /** The restaurant whose code was read, if it is known. */
  facilityId?: string
}

/** Where somebody sits who has checked in at a table; nowhere without a number. */
export const setTable = (table?: Omit<TableSet, 'type'>): AppAction => ({
  type: 'TABLE_SET',
  ...table,
})

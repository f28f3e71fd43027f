import type { AppAction } from '@/helpers/store/types'

export interface TableSet {
  type: 'TABLE_SET'
  tableNumber?: string
}

declare module '@/helpers/store/types' {
  interface Actions {
    Order: TableSet
  }
}

/** Where somebody sits who has checked in at a table; nowhere without a number. */
export const setTable = (table?: { tableNumber: string }): AppAction => ({
  type: 'TABLE_SET',
  moduleId: 'Order',
  persistLocally: { moduleId: 'Order', cacheVersion: '0.2' },
  ...table,
})

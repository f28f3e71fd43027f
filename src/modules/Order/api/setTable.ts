/** Where somebody sits who has checked in at a table; nowhere without a number. */
export const setTable = (table?: { tableNumber: string }) => ({
  type: 'TABLE_SET',
  moduleId: 'Order',
  persistLocally: { moduleId: 'Order', cacheVersion: '0.2' },
  ...table,
})

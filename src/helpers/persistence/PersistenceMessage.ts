/** What the page asks of the worker that keeps its state. */
export type PersistenceMessage =
  | { type: 'LOGGED_IN'; info: { userId: string } }
  | { type: 'LOGOUT' }
  | { type?: undefined; info: { key: string; val: unknown } }

/** What people are told of a request's progress. */
export const SERVICE_REQUEST_STATUS = {
  PENDING: 'pending',
  CLOSED: 'closed',
  OPEN: 'open',
} as const

export type SERVICE_REQUEST_STATUS =
  (typeof SERVICE_REQUEST_STATUS)[keyof typeof SERVICE_REQUEST_STATUS]

/** By the back end's status in lower case; another one is shown without a badge. */
export const statusMap: Record<string, SERVICE_REQUEST_STATUS> = {
  completed: SERVICE_REQUEST_STATUS.CLOSED,
  cancelled: SERVICE_REQUEST_STATUS.CLOSED,
  pending: SERVICE_REQUEST_STATUS.PENDING,
  'on hold': SERVICE_REQUEST_STATUS.PENDING,
  local: SERVICE_REQUEST_STATUS.PENDING,
  'in progress': SERVICE_REQUEST_STATUS.OPEN,
}

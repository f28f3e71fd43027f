/** What a form hands over to the page that says that it could not be sent. */
export interface RetryState {
  retryPath?: string
  mayHaveArrived?: boolean
}

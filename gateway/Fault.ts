/** A call that the real back end doesn't know like this. The caller gets the reason, the test run a list. */
export class Fault extends Error {
  constructor(
    message: string,
    readonly status = 400,
  ) {
    super(message)
  }
}

/** A call that the real back end would refuse. The caller gets the reason, the test run a list of them. */
export class Fault extends Error {
  constructor(
    message: string,
    readonly status = 400,
  ) {
    super(message)
  }
}

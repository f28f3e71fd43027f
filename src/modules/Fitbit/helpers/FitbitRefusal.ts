/** The food log's service has answered, and says no. */
export class FitbitRefusal extends Error {
  constructor(readonly status: number) {
    super(`Fitbit answers with ${status}`)
  }
}

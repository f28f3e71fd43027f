export class Reply {
  /** Written at once, so that an answer which is kept doesn't change with the state behind it. */
  readonly text: string

  constructor(
    readonly status: number,
    body?: unknown,
  ) {
    this.text = body === undefined ? '' : JSON.stringify(body)
  }
}

/** Answers with a status of its own; a route that returns anything else answers 200 with it. */
export const reply = (status: number, body?: unknown) => new Reply(status, body)

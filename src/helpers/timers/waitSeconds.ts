/**
 * Resolves with undefined, which withTimeLimit gives when the time runs out.
 */
export const waitSeconds = (seconds: number) =>
  new Promise<undefined>(resolve => setTimeout(resolve, seconds * 1000))

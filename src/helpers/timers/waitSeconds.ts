export const waitSeconds = (seconds: number) =>
  new Promise<void>(resolve => setTimeout(resolve, seconds * 1000))

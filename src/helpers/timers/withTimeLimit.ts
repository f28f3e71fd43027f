/** Gives what the work comes to, or nothing when it fails or takes too long; it may still go on then. */
export const withTimeLimit = async <Value>(
  seconds: number,
  work: Promise<Value>,
): Promise<Value | undefined> => {
  let timer = 0
  const timeUp = new Promise<undefined>(resolve => {
    timer = window.setTimeout(resolve, seconds * 1000)
  })
  try {
    return await Promise.race([work, timeUp])
  } catch (error) {
    console.error(error)
  } finally {
    clearTimeout(timer)
  }
}

/** No call may fail because of its cache: what can't be read or stored counts as a miss. */
export const attempt = async <Value>(work: () => Promise<Value>) => {
  try {
    return await work()
  } catch (error) {
    console.error('[CACHE]', error)
    return undefined
  }
}

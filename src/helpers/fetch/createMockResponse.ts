import type { MockResponse } from './types'

/** A canned response whose body is loaded when it is read, and arrives `delay` milliseconds later. */
export const createMockResponse = <Data>(
  status: number,
  load: () => Promise<Data>,
  delay = 0,
): MockResponse<Data> => ({
  ok: true,
  status,
  json: async () => {
    await new Promise(resolve => setTimeout(resolve, delay))
    return load()
  },
})

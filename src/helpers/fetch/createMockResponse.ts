import { apiSettings } from './apiSettings'
import type { MockResponse } from './types'

/**
 * A canned response, in builds that work without a back end. Its body is loaded when it is read,
 * and arrives `delay` milliseconds later.
 */
export const createMockResponse = <Data>(
  status: number,
  load: () => Promise<Data>,
  delay = 0,
): MockResponse<Data> | false =>
  apiSettings.useMockData && {
    ok: true,
    status,
    json: async () => {
      await new Promise(resolve => setTimeout(resolve, delay))
      return load()
    },
  }

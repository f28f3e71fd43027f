import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { apiSettings } from './apiSettings'
import type { MockResponse } from './types'

/** A canned response, in builds that work without a back end. Its body is loaded when it is read. */
export const createMockResponse = <Data>(
  status: number,
  load: () => Promise<Data>,
  secondsToWait = 0,
): MockResponse<Data> | false =>
  apiSettings.useMockData && {
    ok: true,
    status,
    json: async () => {
      await waitSeconds(secondsToWait)
      return load()
    },
  }

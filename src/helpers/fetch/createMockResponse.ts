import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { apiSettings } from './apiSettings'
import type { MockResponse } from './types'

/** A canned response, in builds that work without a back end. Its body is loaded when it is read. */
export const createMockResponse = (
  status: number,
  load: () => Promise<unknown>,
  secondsToWait = 0,
): MockResponse | false =>
  apiSettings.useMockData && {
    ok: true,
    status,
    json: async () => {
      await waitSeconds(secondsToWait)
      return load()
    },
  }

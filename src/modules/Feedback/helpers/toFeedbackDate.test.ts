/*
 * Checks, with the time zone of the browser overridden, that a chosen local day keeps its date in
 * UTC.
 */
import { afterAll, expect, test } from 'vitest'
import { cdp } from 'vitest/browser'
import { toFeedbackDate } from './toFeedbackDate'

const setZone = (timezoneId: string) => cdp().send('Emulation.setTimezoneOverride', { timezoneId })

afterAll(() => setZone(''))

test.for(['Pacific/Honolulu', 'Europe/Paris', 'Pacific/Auckland'])(
  'the back end reads the day that was chosen in %s',
  async zone => {
    await setZone(zone)
    // 13:00 on that day is 23:00 UTC in Honolulu and 00:00 UTC in Auckland.
    expect(toFeedbackDate(new Date(2026, 0, 9))).toMatch(/^2026-01-09T/)
  },
)

/*
 * Answers a message once the last check is more than a day old, looking again every minute until
 * then. The newest schedule time is shared, so older chains of timers end at their next look.
 */
import type { LegalDocsSchedule } from '@/helpers/legal/legalDocsWorker'

const day = 24 * 3_600_000
const minute = 60_000

let latestSchedule = new Date(0)

/**
 * Without a last check, 1970 is assumed, which is due at once.
 */
const check = ({ legalDocsLastCheck = new Date(0), scheduledAt }: LegalDocsSchedule) => {
  if (Date.now() - legalDocsLastCheck.getTime() > day) return postMessage({})
  if (scheduledAt < latestSchedule) {
    return console.debug('Stoping check scheduled at :', scheduledAt.toISOString())
  }
  setTimeout(() => {
    console.debug('Legal check ping:', new Date().toISOString())
    check({ legalDocsLastCheck, scheduledAt })
  }, minute)
}

addEventListener('message', ({ data }: MessageEvent<LegalDocsSchedule>) => {
  if (data.scheduledAt > latestSchedule) latestSchedule = data.scheduledAt
  console.debug('Started check legal docs - scheduled at:', data.scheduledAt.toISOString())
  check(data)
})

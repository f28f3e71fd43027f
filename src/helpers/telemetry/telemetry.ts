import type {
  ApplicationInsights,
  IExceptionTelemetry,
  IPageViewTelemetry,
} from '@microsoft/applicationinsights-web'
import { appHistory } from '@/helpers/navigation/appHistory'
import { settings } from '@/helpers/settings/settings'
import { firstPaint } from './firstPaint'

/** The client is heavy and comes after the first paint; what is reported before waits for it. */
const loadClient = async () => {
  await firstPaint()
  const { createClient } = await import('./createClient')
  return createClient()
}

/** Reports tell pages apart by their addresses: the name is that of the app. */
const name = document.title

const client = settings.INSIGHTS_KEY ? loadClient() : undefined

const report = (send: (client: ApplicationInsights) => void) => {
  // Nobody needs to know of a report that can't be sent.
  client?.then(send).catch(() => {})
}

export const telemetry = {
  trackException: (exception: IExceptionTelemetry, properties?: Record<string, unknown>) =>
    report(client => client.trackException({ id: crypto.randomUUID(), ...exception }, properties)),
  trackPageView: (page: IPageViewTelemetry = {}) => {
    const uri = window.location.href
    report(client => client.trackPageView({ name, uri, ...page }))
  },
}

/** The first moments belong to the new page. */
const pageDelay = 500

if (client) {
  telemetry.trackPageView()
  appHistory.listen(() => {
    const uri = window.location.href
    setTimeout(() => telemetry.trackPageView({ uri }), pageDelay)
  })
}

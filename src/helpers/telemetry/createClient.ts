import { ApplicationInsights } from '@microsoft/applicationinsights-web'
import { settings } from '@/helpers/settings/settings'

const queries = /(\/[^\s?#"']*)[?#][^\s"')]*/g

/** Cuts the query off every address in a report: it can name users and carry keys. */
const dropQueries = (report: object) => {
  for (const [name, value] of Object.entries(report)) {
    if (typeof value === 'string') Object.assign(report, { [name]: value.replace(queries, '$1') })
    else if (value instanceof Object) dropQueries(value)
  }
}

export const createClient = () => {
  const client = new ApplicationInsights({
    config: {
      instrumentationKey: settings.INSIGHTS_KEY,
      loggingLevelTelemetry: 0,
      enableAjaxErrorStatusText: true,
      // It takes an address with an "@" in its query for one with a password, and leaves what follows.
      redactUrls: false,
      enableUnhandledPromiseRejectionTracking: true,
      // Otherwise the client fetches settings from its vendor at each start.
      extensionConfig: { AppInsightsCfgSyncPlugin: { blkCdnCfg: true } },
    },
  })
  client.loadAppInsights()
  client.addTelemetryInitializer(dropQueries)
  return client
}

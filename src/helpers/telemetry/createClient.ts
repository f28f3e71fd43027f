import { ApplicationInsights } from '@microsoft/applicationinsights-web'
import { settings } from '@/helpers/settings/settings'
import { dropQueries } from './dropQueries'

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

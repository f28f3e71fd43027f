/*
 * Starts the gateway, then serves the built app with settings that depend on the host name asked
 * for.
 */
import { readSettings } from '../../build/readSettings.ts'
import { serveApp } from '../../build/serveApp.ts'
import { standInSettings } from '../../build/standInSettings.ts'
import { createGateway } from '../../gateway/server.ts'
import { appPort, gatewayPort } from './ports.ts'

const gateway = await createGateway(gatewayPort)
const settings = readSettings('production')

// A host name is a world of its own: j1.localhost:7000 talks to j1.localhost:7001.
await serveApp(process.env.DIST ?? 'dist', appPort, ({ headers }) => {
  const host = headers.host?.split(':')[0] ?? 'localhost'
  // Later entries win: what the gateway sets for a host replaces the others.
  return {
    ...settings,
    ...standInSettings(`http://${host}:${appPort}`, `http://${host}:${gatewayPort}`),
    ...gateway.settingsOf(host),
  }
})

import { build } from 'vite'
import { readSettings } from '../build/readSettings.ts'
import { serveApp } from '../build/serveApp.ts'
import { standInSettings } from '../build/standInSettings.ts'
import { createGateway } from '../gateway/server.ts'

/** Builds the app, and serves it as a host does, with the stand-in back end. */
export const serveBuild = async () => {
  await build({ logLevel: 'warn' })
  const gateway = await createGateway()
  const settings = readSettings('production')
  const app = await serveApp('dist', 0, ({ headers }) => ({
    ...settings,
    ...standInSettings(`http://${headers.host}`, gateway.origin),
  }))
  return {
    origin: app.origin,
    close: () => {
      app.close()
      return gateway.close()
    },
  }
}

/*
 * Starts the app for development: first the gateway, then Vite's dev server, with settings that
 * point the app at the gateway. It ends by printing the addresses and the sample account to sign
 * in with.
 */
import { createServer } from 'vite'
import { isPortFree } from '../build/isPortFree.ts'
import { standInSettings } from '../build/standInSettings.ts'
import { createGateway } from '../gateway/server.ts'
import { fail } from './prepare.mjs'

const port = Number(process.env.PORT ?? 3000)
if (!(await isPortFree(port))) {
  fail(`Port ${port} is taken. Stop what runs there, or choose another one: PORT=3100 npm start`)
}

let gatewayPort = port + 1
// With 3000 for the app, the search begins at 3001.
while (!(await isPortFree(gatewayPort))) gatewayPort += 1
const gateway = await createGateway(gatewayPort)

const origin = `http://localhost:${port}`
// Set before Vite starts, so that whatever reads the environment from then on finds these
// settings.
Object.assign(process.env, standInSettings(origin, gateway.origin), { PORTAL_ENV_CODE: 'dev' })
const app = await createServer({ server: { port, strictPort: true } })
await app.listen()

const { username, password } = gateway.sampleAccount
console.log(`
  The app:        ${origin}
  Sign in with:   ${username}
  Password:       ${password}
  Components:     ${origin}/gallery/
  Back end:       ${gateway.origin}
`)

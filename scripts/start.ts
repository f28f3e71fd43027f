import { createServer as createProbe } from 'node:net'
import { createServer } from 'vite'
import { standInSettings } from '../build/standInSettings.ts'
import { createGateway } from '../gateway/server.ts'
import { fail } from './prepare.mjs'

const isFree = (port: number) =>
  new Promise<boolean>(resolve => {
    const probe = createProbe()
    probe.once('error', () => resolve(false))
    probe.listen(port, () => probe.close(() => resolve(true)))
  })

const port = Number(process.env.PORT ?? 3000)
if (!(await isFree(port))) {
  fail(`Port ${port} is taken. Stop what runs there, or choose another one: PORT=3100 npm start`)
}

let gatewayPort = port + 1
while (!(await isFree(gatewayPort))) gatewayPort += 1
const gateway = await createGateway(gatewayPort)

const origin = `http://localhost:${port}`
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

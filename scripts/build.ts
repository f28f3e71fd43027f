import { build } from 'vite'
import { readSettings } from '../build/readSettings.ts'

const { API_HOST, APP_NAME } = readSettings('production')
if (!API_HOST) {
  console.warn(
    'API_HOST is not set: this build has no back end. `.env.example` lists the settings.',
  )
}
await build()
console.log(`\nThe ${APP_NAME} app lies in dist/, ready to be served.`)

/*
 * Starts the app. The core services and the module tables are handed over before start() is
 * called, and the rest is loaded only after the start has succeeded and the first paint is over.
 */
import '@/components/styles/global.css'
import './startup/arrayMethods'
import { provideCore } from '@/helpers/core/coreServices'
import { moduleTables, provideModules } from '@/helpers/modules/moduleTables'
import { firstPaint } from '@/helpers/telemetry/firstPaint'
import { getImage } from '@/modules/Core/actions/getImage'
import { logout } from '@/modules/Core/actions/logout'
import { refreshAccessToken } from '@/modules/Core/actions/refreshAccessToken'
import { coreReducer } from '@/modules/Core/reducers/coreReducer'
import { failStart } from './startup/failStart'
import { moduleParts } from './startup/moduleParts'
import { Progress } from './startup/Progress'
import { start } from './startup/start'

provideCore({ coreReducer, refreshAccessToken, logout, getImage })
provideModules({ ...moduleTables, ...moduleParts, Progress })

window.isAppLoaded = true
const startRest = async () => {
  // What the first page can do without must not hold it up.
  await firstPaint()
  const rest = await import('./startup/startRest')
  rest.startRest()
}
// failStart hears only of a failed start(). An error in the rest is just logged, as the app is
// already running by then.
start().then(() => startRest().catch(console.error), failStart)

import { randomUUID } from 'node:crypto'
import { encode } from 'html-entities'
import { getModulePath } from '@/helpers/modules/getModulePath'
import { appSettings } from './apis.ts'
import { createPage } from './createPage.ts'
import { Fault } from './Fault.ts'
import type { Received } from './readCall.ts'
import type { World } from './world.ts'

interface FoodLog {
  /** What the app has to prove for each code that it may still use. */
  challenges: Map<string, string>
  /** Works until there is a new one. */
  accessToken?: string
  /** Works once. */
  refreshToken?: string
  foods: string[]
  meals: { food: string; mealTypeId: string; date: string }[]
}

declare module './world.ts' {
  interface World {
    /** The one account of the food log's service, which knows none of ours. */
    foodLog?: FoodLog
  }
}

export const getFoodLog = (world: World) => {
  world.foodLog ??= { challenges: new Map(), foods: [], meals: [] }
  return world.foodLog
}

export const createFoodLogTokens = (world: World) => {
  const foodLog = getFoodLog(world)
  foodLog.accessToken = `food-log.access.${randomUUID()}`
  foodLog.refreshToken = `food-log.refresh.${randomUUID()}`
  return {
    access_token: foodLog.accessToken,
    expires_in: world.tokenLifetime,
    refresh_token: foodLog.refreshToken,
    user_id: 'ada',
    scope: 'profile nutrition',
  }
}

/** The page on which people agree. The service knows by itself where the app is: it sends them back. */
export const createConsentPage = (world: World, { url, headers }: Received) => {
  const { client_id, response_type, code_challenge, code_challenge_method, scope } =
    Object.fromEntries(url.searchParams)
  const isKnown = client_id === appSettings.FITBIT_CLIENT_ID && response_type === 'code'
  if (!isKnown || scope !== 'nutrition profile' || code_challenge_method !== 'S256') {
    throw new Fault('The food log can’t tell who asks for what')
  }
  const code = randomUUID()
  getFoodLog(world).challenges.set(code, code_challenge ?? '')
  const app = new URL(getModulePath('Fitbit'), headers.referer)
  return createPage(
    'Food log: consent',
    `<h1>Food log</h1>
    <p>The app wants to read your name and to write down what you eat.</p>
    <p><a href="${encode(`${app}?code=${code}`)}">Allow</a></p>
    <p><a href="${encode(`${app}?error=access_denied`)}">Deny</a></p>`,
  )
}

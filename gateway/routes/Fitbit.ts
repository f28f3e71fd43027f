/*
 * Plays the service for the food log: it gives out tokens, creates foods and logs meals. All state
 * sits in getFoodLog(world), so one access token holds for the whole world, and the routes for
 * profile, foods and meals compare the authorization header with it before they do anything else.
 * A food has to be created before a meal can refer to it.
 */
import { createHash } from 'node:crypto'
import { appSettings } from '../apis.ts'
import { dateForms } from '../dateForms.ts'
import { Fault } from '../Fault.ts'
import { createFoodLogTokens, getFoodLog } from '../foodLog.ts'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'
import type { World } from '../world.ts'

const isAllowed = (world: World, authorization: string) =>
  authorization === `Bearer ${getFoodLog(world).accessToken}`

/**
 * This is the check of PKCE: the SHA-256 of the verifier, in base64url, must equal the challenge
 * stored under the code. The code is deleted whether or not it was right, so each can be tried
 * only once. An unknown code yields undefined, which equals no hash.
 */
const redeemCode = (world: World, code: string, verifier: string) => {
  const { challenges } = getFoodLog(world)
  const challenge = createHash('sha256').update(verifier).digest('base64url')
  const isRight = challenges.get(code) === challenge
  challenges.delete(code)
  return isRight
}

const headers = { authorization: String }

export const routes = [
  route('POST /oauth2/token', {
    api: 'foodLog',
    isForm: true,
    body: {
      grant_type: String,
      client_id: String,
      'code?': String,
      'code_verifier?': String,
      'expires_in?': String,
      'refresh_token?': String,
    },
    answer: ({ world, body }) => {
      if (body.client_id !== appSettings.FITBIT_CLIENT_ID) throw new Fault('Unknown client_id')
      // A refresh needs the refresh token that is current in this world; other grants go through
      // redeemCode. Either way, success creates new tokens.
      const isRight =
        body.grant_type === 'refresh_token'
          ? body.refresh_token === getFoodLog(world).refreshToken
          : redeemCode(world, body.code ?? '', body.code_verifier ?? '')
      return isRight ? createFoodLogTokens(world) : reply(400, { success: false })
    },
  }),

  route('GET /1/user/-/profile.json', {
    api: 'foodLog',
    headers,
    answer: ({ world, headers: { authorization } }) =>
      isAllowed(world, authorization) ? { user: { fullName: 'Ada Moreau' } } : reply(401),
  }),

  route('POST /1/user/-/foods.json', {
    api: 'foodLog',
    isForm: true,
    headers,
    query: {
      calories: String,
      totalFat: String,
      saturatedFat: String,
      totalCarbohydrate: String,
      sugars: String,
      protein: String,
      sodium: String,
      'calcium?': String,
      'cholesterol?': String,
      'dietaryFiber?': String,
      'iron?': String,
      'potassium?': String,
      'vitaminA?': String,
      'vitaminC?': String,
    },
    body: {
      name: String,
      description: String,
      defaultFoodMeasurementUnitId: String,
      calories: String,
      formType: String,
      defaultServingSize: String,
    },
    answer: ({ world, headers: { authorization }, query, body }) => {
      if (!isAllowed(world, authorization)) return reply(401)
      // Nutrients that were left out are skipped, so that only amounts really sent are checked.
      const amounts = Object.values(query).filter(amount => amount !== undefined)
      // Plain decimals such as 12 or 0.5 pass; -1, .5 and 1,5 get 400.
      if (!amounts.every(amount => /^\d+(\.\d+)?$/.test(amount))) return reply(400)
      const { foods } = getFoodLog(world)
      // push returns the new length, so the ids count from 1: the first food gets 1, the second 2.
      return reply(201, { food: { foodId: foods.push(body.name) } })
    },
  }),

  route('POST /1/user/-/foods/log.json', {
    api: 'foodLog',
    isForm: true,
    headers,
    body: {
      name: String,
      foodId: String,
      mealTypeId: String,
      unitId: String,
      amount: String,
      date: dateForms.day,
    },
    answer: ({ world, headers: { authorization }, body }) => {
      if (!isAllowed(world, authorization)) return reply(401)
      const { foods, meals } = getFoodLog(world)
      // Reverses that count: foodId 2 is foods[1]. An id of 0, one past the end or one that is no
      // number finds nothing and gets 400.
      const food = foods[Number(body.foodId) - 1]
      if (!food) return reply(400)
      meals.push({ food, mealTypeId: body.mealTypeId, date: body.date })
      return reply(201, { foodLog: {} })
    },
  }),
]

/*
 * Logs a dish in two requests: createFood gives the number of the food, then a POST to the log
 * sends that number with the meal, the day and the amount. Both use the token from getAccessToken,
 * which goes through refreshToken once the stored one has run out. A failure does not reject: it
 * comes back as a result that tells whether the entry may have been made.
 */
import { unknown } from 'valibot'
import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { FITBIT_DEFAULT_MEASUREMENT_UNIT } from '../config'
import { callFitbit } from '../helpers/callFitbit'
import { createFood } from '../helpers/createFood'
import { FitbitRefusal } from '../helpers/FitbitRefusal'
import { getFitbitPostBearerAuthHeaders } from '../helpers/getFitbitPostBearerAuthHeaders'
import type { FoodItem } from '../types/FoodItem'
import { refreshToken } from './refreshToken'

interface Meal {
  food: FoodItem
  /** The meal type: one of `getFitbitMoments`. */
  moment: string
  /** Such as "2027-01-31". */
  day: string
}

const getAccessToken =
  (isRefused = false): AsyncAction<string> =>
  async (dispatch, getState) => {
    // Without a link expiresAt falls back to 0, which counts as run out, so the call goes to
    // refreshToken.
    const { accessToken = '', expiresAt = 0, refreshToken: token = '' } = getState().Fitbit ?? {}
    return isRefused || expiresAt < Date.now() ? dispatch(refreshToken(token)) : accessToken
  }

/** Logs one portion of a dish. One at a time: a token is spent but once. */
export const logFood =
  ({ food, moment, day }: Meal): AsyncAction<ApiResult<unknown>> =>
  async dispatch => {
    dispatch({ type: 'LOGGING_FITBIT_FOOD_STARTING' })
    let isSent = false
    try {
      let accessToken = await dispatch(getAccessToken())
      const foodId = await createFood(food, accessToken).catch(async error => {
        const isRefused = error instanceof FitbitRefusal && error.status === 401
        if (!isRefused) throw error
        // Its owner may have ended the link: then the renewal is refused as well, and says so.
        accessToken = await dispatch(getAccessToken(isRefused))
        // Tried once more and no further: a second refusal ends in the outer catch.
        return createFood(food, accessToken)
      })
      const fields = {
        name: food.name,
        foodId: `${foodId}`,
        mealTypeId: moment,
        unitId: `${FITBIT_DEFAULT_MEASUREMENT_UNIT}`,
        amount: '1.0',
        date: day,
      }
      const headers = getFitbitPostBearerAuthHeaders(accessToken)
      const path = '/1/user/-/foods/log.json'
      // Set before the await, because from here on a failure alone no longer proves that nothing
      // was logged.
      isSent = true
      await callFitbit({ method: 'POST', path, headers, fields }, unknown())
      dispatch({ type: 'LOGGING_FITBIT_FOOD_FINISHED' })
      return { ok: true }
    } catch (error) {
      console.error('Error when logging food', error)
      dispatch({ type: 'LOGGING_FITBIT_FOOD_ERROR' })
      // A status below 500 is a clear no: 400 gives {}, while 502 or a lost connection after
      // sending gives mayHaveArrived.
      const isRefused = error instanceof FitbitRefusal && error.status < 500
      return isSent && !isRefused ? { mayHaveArrived: true } : {}
    }
  }

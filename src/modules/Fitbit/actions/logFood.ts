import { unknown } from 'valibot'
import type { AsyncAction } from '@/helpers/store/types'
import { FITBIT_DEFAULT_MEASUREMENT_UNIT } from '../config'
import { callFitbit } from '../helpers/callFitbit'
import { getFitbitPostBearerAuthHeaders } from '../helpers/getFitbitPostBearerAuthHeaders'
import type { FoodItem } from '../types/FoodItem'
import { createFood } from './createFood'
import { refreshToken } from './refreshToken'

interface Meal {
  food: FoodItem
  /** The meal type: one of `getFitbitMoments`. */
  moment: string
  /** Such as "2027-01-31". */
  day: string
}

const getAccessToken = (): AsyncAction<string> => async (dispatch, getState) => {
  const { accessToken = '', expiresAt = 0, refreshToken: token = '' } = getState().Fitbit ?? {}
  return expiresAt < Date.now() ? dispatch(refreshToken(token)) : accessToken
}

/** Logs one portion of a dish, and says whether that worked. One at a time: a token is spent but once. */
export const logFood =
  ({ food, moment, day }: Meal): AsyncAction<boolean> =>
  async dispatch => {
    dispatch({ type: 'LOGGING_FITBIT_FOOD_STARTING' })
    try {
      const accessToken = await dispatch(getAccessToken())
      const foodId = await createFood(food, accessToken)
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
      await callFitbit({ method: 'POST', path, headers, fields }, unknown())
      dispatch({ type: 'LOGGING_FITBIT_FOOD_FINISHED' })
      return true
    } catch (error) {
      console.error('Error when logging food', error)
      dispatch({ type: 'LOGGING_FITBIT_FOOD_ERROR' })
      return false
    }
  }

import type { AsyncAction } from '@/helpers/store/types'
import { runningCalls } from './runningCalls'
import type { ApiResult } from './types'

/**
 * For what people may choose anew while their choice is on its way. Each leaves at once, but calls
 * arrive in any order: when all have ended, the last choice leaves once more. Only the call that ends
 * last comes to a result, that of the last choice.
 */
export const lastWins = <Choice extends object>(
  save: (choice: Choice) => AsyncAction<ApiResult<unknown>>,
) => {
  let last: Choice | undefined
  const isAlone = () => runningCalls.of(choose).length === 0
  const choose =
    (choice: Choice): AsyncAction<ApiResult<unknown> | undefined> =>
    async dispatch => {
      last = isAlone() ? undefined : choice
      const result = await runningCalls.follow(choose, choice, dispatch(save(choice)))
      if (!last) return result
      return isAlone() ? dispatch(choose(last)) : undefined
    }
  return choose
}

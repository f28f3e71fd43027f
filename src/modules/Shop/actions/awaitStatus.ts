import { store } from '@/helpers/store/store'
import { RetryTask } from '@/helpers/timers/RetryTask'
import { getSubmissionStatus } from './getSubmissionStatus'

/** Asks for the status of an order until it is one of these, for ten seconds or until the logout. */
export const awaitStatus = (id: string, awaited: string[]) =>
  new Promise<string | undefined>(resolve => {
    const ask = async () => {
      if (!store.getState().Shop?.submission) {
        resolve(undefined)
        return true
      }
      const { ok, responseData } = await store.dispatch(getSubmissionStatus({ id }))
      if (!ok || !responseData || !awaited.includes(responseData.status)) return false
      resolve(responseData.status)
      return true
    }
    new RetryTask({
      task: ask,
      interval: 1,
      maxIterations: 10,
      onFail: () => resolve(undefined),
    }).apply()
  })

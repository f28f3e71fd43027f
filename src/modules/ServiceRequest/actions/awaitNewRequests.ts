/*
 * Polls the list of requests through a named scheduler, and stops it according to the actions that
 * pass.
 */
import { schedulers } from '@/helpers/store/schedulers'
import type { AsyncAction } from '@/helpers/store/types'
import { Scheduler } from '@/helpers/timers/Scheduler'
import { settleSentRequests } from '../reducers/settleSentRequests'
import { getAllServiceRequests } from './getAllServiceRequests'

const id = 'getAllServiceRequests'

/** Reads the list again and again until the back end names all requests that were just made. */
export const awaitNewRequests = (): AsyncAction<void> => async dispatch => {
  // A request made while an earlier one is still awaited replaces that schedule, so two never run
  // side by side and the iterations count anew.
  schedulers.get(id)?.clear()
  new Scheduler({
    id,
    dispatchAction: () => dispatch(getAllServiceRequests()),
    startDelay: 15,
    interval: 60,
    maxIterations: 10,
    shouldClear: (action, { ServiceRequest }) => {
      if (action.type === 'RESET_STATE') return true
      if (action.type !== 'ALL_SERVICE_REQUESTS_RETURNED') return false
      if (!ServiceRequest) return true
      const { serviceRequests, fetchedAt } = action
      const open = settleSentRequests(ServiceRequest, serviceRequests, fetchedAt)
      // Both must be empty: requests still waiting to be listed, and drafts marked as sent whose
      // answer never came.
      return (
        open.waiting.length === 0 && !Object.values(open.newRequests).some(draft => draft?.sent)
      )
    },
  }).apply()
}

/*
 * Fetches the services of a site, completes them and has the modules set up from them. An answer
 * for a site that is no longer the current one changes nothing.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { store } from '@/helpers/store/store'
import { completeServices } from '../helpers/buildServices'
import { mockResponse } from '../mockResponse'
import { AvailableServicesAnswer } from '../types/SiteService'

export const getAvailableServices = createApiAction<{ siteId: string }, AvailableServicesAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/site/availableservices'),
  answer: AvailableServicesAnswer,
  then: {
    200: async ({ availableServices }, dispatch, { siteId }) => {
      // The user may have gone to another site in the meantime.
      if (store.getState().Core.context.site?.id !== siteId) return
      // Store and modules both get this completed list, not the raw answer.
      const services = completeServices(availableServices)
      dispatch({ type: 'AVAILABLE_SERVICES_DEFINED', services })
      // Comes after the dispatch, so that a module which is set up here finds the services in the
      // store already.
      await moduleManager.setupFromServices(services)
    },
    other: failWith('Error updating available services'),
  },
  mock: mockResponse.getAvailableServices,
})

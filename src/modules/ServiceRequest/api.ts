import { pagePaths } from './config'

/** For those who know only the service. */
export const api = { getRequestCreationPath: () => pagePaths.Create }

declare module '@/helpers/modules/types' {
  interface ServiceApis {
    ServiceRequests: typeof api
  }
}

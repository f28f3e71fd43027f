import { store } from '@/helpers/store/store'

/** One of the sites that the user may choose, as far as they are known. */
const getSiteById = (id: string) => store.getState().Sites?.list.find(site => site.id === id)

/** For those who know only the service. */
export const api = { getSiteById }

declare module '@/helpers/modules/types' {
  interface ServiceApis {
    Sites: typeof api
  }
}

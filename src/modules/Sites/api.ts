import { store } from '@/helpers/store/store'
import { SwitchSiteContainer } from './containers/SwitchSiteContainer'

export const api = {
  getSiteById: (siteId: string) => store.getState().Sites?.list.find(({ id }) => id === siteId),
  getSwitchSiteComponent: () => SwitchSiteContainer,
}

declare module '@/helpers/modules/types' {
  interface ServiceApis {
    Sites: typeof api
  }
}

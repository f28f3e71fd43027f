import { SERVICE } from '@/helpers/modules/service'
import { store } from '@/helpers/store/store'

/** Content pages are told apart by the names that they have in the navigation. */
export const getContentPageIdByNavItemName = (navItemName: string) =>
  store
    .getState()
    .Core.services.list.find(
      ({ name, navigation }) => name === SERVICE.CONTENT_PAGE && navigation.name === navItemName,
    )?.contentPageId

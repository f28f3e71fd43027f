import { moduleTables } from './moduleTables'

const getPath = (id: string) => {
  // The account and the legal documents are pages of `Core`, the menu is one of `Order`.
  if (id === 'Account' || id === 'Legal') return `./Core/containers/${id}`
  return id === 'Menu' ? './Order/containers/Order' : `./${id}/containers/${id}`
}

/** What shows the pages of a module; absent when the app has no such module. */
export const getRootComponent = (id: string) => moduleTables.moduleFileMap.get(getPath(id))

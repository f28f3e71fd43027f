import { useSelector } from 'react-redux'
import type { RootState } from '@/helpers/store/types'
import { findMenu, type MenuAddress } from '../helpers/findMenu'
import { useMenus } from './useMenus'

/** The menu that an address names, and no other one: the same dish may have another price there. */
export const useMenu = (address: Omit<MenuAddress, 'siteId'>) => {
  const siteId = useSelector(({ Core }: RootState) => Core.context.site?.id ?? '')
  const data = useSelector(({ Order }: RootState) =>
    findMenu(Order?.menus ?? [], { ...address, siteId }),
  )
  const { hasFailed, isAnswered, onRetry } = useMenus(address.date)
  return { menu: { data, hasFailed, onRetry }, isAnswered }
}

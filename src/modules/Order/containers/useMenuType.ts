import { useSelector } from 'react-redux'
import type { SiteService } from '@/helpers/modules/SiteService'
import { SERVICE } from '@/helpers/modules/service'
import type { RootState } from '@/helpers/store/types'
import { MenuType } from '../types/MenuType'
import { ModuleContext } from '../types/ModuleContext'
import { useModuleContext } from './useModuleContext'

/**
 * Which menus belong to an address: a site that has both services shows each kind under its own.
 */
const getMenuType = (
  services: Pick<SiteService, 'name' | 'navigation'>[],
  context: ModuleContext,
): MenuType => {
  const isEnabled = (service: SERVICE) =>
    services.some(({ name, navigation }) => name === service && navigation.isEnabled)
  if (!isEnabled(SERVICE.FOOD_MENU)) return MenuType.All
  if (!isEnabled(SERVICE.FOOD_ORDER)) return MenuType.NonOrderable
  return context === ModuleContext.MENU ? MenuType.NonOrderable : MenuType.Orderable
}

/** Which menus belong to the service whose page this is. */
export const useMenuType = () => {
  const context = useModuleContext()
  return useSelector(({ Core }: RootState) => getMenuType(Core.services.list, context))
}
